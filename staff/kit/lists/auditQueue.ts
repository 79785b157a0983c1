import type { Endpoint } from '#/app/api/endpointSchema'
import type { PageRequest } from '#/app/store/pagedSteps'
import type { Audited } from './AuditScreen'
import { createQueue, type QueueRequest, type QueueSettings } from './queue'

/** What an audit is asked for. Without any of it, the work of everybody on all days. */
export type Audit = Partial<Audited>

const auditIn = ({ userId, start, end }: Audit): Audit => ({ userId, start, end })

/** A list of what data entry has done, from which a product goes once somebody has checked it. */
export const createAuditQueue = (
  settings: Pick<
    QueueSettings<Audit>,
    'actions' | 'update' | 'isAwaited' | 'isOpenAfterFirstPage' | 'closingFailure'
  >,
) =>
  createQueue({
    ...settings,
    pageSize: 8,
    question: {},
    /** The question that the list answers. It stays when a refresh with another one fails. */
    fields: { audit: {} as Audit },
    cases: builder => {
      const { request, success } = settings.actions
      builder.addMatcher(
        ({ type, payload }: { type: string; payload?: PageRequest }) =>
          (type === request.type && Boolean(payload?.isInitialFetching)) ||
          (type === success.type && Boolean(payload?.isRefreshing)),
        (state, { payload }: { type: string; payload?: object }) => {
          state.audit = auditIn(payload as Audit)
        },
      )
    },
  })

/** A further page is asked for as the first one on screen was. */
export const askAudit = (endpoint: Endpoint, request: QueueRequest<Audit>, { audit }: { audit: Audit }) => {
  const { userId, start, end } = request.isMoreFetching ? audit : request
  return { endpoint, query: { dataEntryProfileId: userId, start, end } }
}
