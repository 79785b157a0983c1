import type { Endpoint } from '#/app/api/endpointSchema'
import type { PageRequest } from '#/app/store/pagedSteps'
import type { Audited } from './AuditScreen'
import { createQueue, type QueueRequest, type QueueSettings } from './queue'

/** What an audit lists. If empty, the work of everybody on all days. */
export type Audit = Partial<Audited>

const auditIn = ({ userId, start, end }: Audit): Audit => ({ userId, start, end })

/** A list of data entry's work, which a product leaves once somebody has checked it. */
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
    /** The selection that the list shows. It stays when a refresh with another one fails. */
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

/** Further pages use the selection of the list on screen. */
export const askAudit = (endpoint: Endpoint, request: QueueRequest<Audit>, { audit }: { audit: Audit }) => {
  const { userId, start, end } = request.isMoreFetching ? audit : request
  return { endpoint, query: { dataEntryProfileId: userId, start, end } }
}
