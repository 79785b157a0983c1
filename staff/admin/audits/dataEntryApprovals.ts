import { MAX_REQUEST_ATTEMPT } from '#/app/constants'
import { familyActions } from '#/app/store/buildAction'
import { pageWorker } from '#/app/store/pageWorker'
import { watch } from '#/app/store/watch'
import { endpointByRole } from '#/staff/kit/endpointByRole'
import { type Audit, askAudit, createAuditQueue } from '#/staff/kit/lists/auditQueue'
import type { QueueAnswer, QueueRequest } from '#/staff/kit/lists/queue'
import { updateDataEntryApprovalsExistingList } from '#/staff/kit/lists/queueUpdates'

export const dataEntryApprovalsActions = familyActions<QueueRequest<Audit>, QueueAnswer>({
  REQUEST: 'dataEntryApprovals/dataEntryApprovalsRequest',
  SUCCESS: 'dataEntryApprovals/dataEntryApprovalsSuccess',
  FAILURE: 'dataEntryApprovals/dataEntryApprovalsFailure',
})

/** Products that promoted data entry has approved. */
const queue = createAuditQueue({
  actions: dataEntryApprovalsActions,
  update: updateDataEntryApprovalsExistingList,
  isAwaited: true,
  closingFailure: MAX_REQUEST_ATTEMPT,
})

const getDataEntryApprovals = pageWorker({
  pages: queue,
  actions: dataEntryApprovalsActions,
  failures: state => state.dataEntryApprovals.errorCounter,
  ask: (request: QueueRequest<Audit>, { profile, dataEntryApprovals }) =>
    askAudit(
      endpointByRole(profile, 'listApprovedDataEntryProducts', 'promoteddataentry', 'admin'),
      request,
      dataEntryApprovals,
    ),
})

export const dataEntryApprovals = queue.reducer
export const dataEntryApprovalsWatchers = [watch(dataEntryApprovalsActions.request, getDataEntryApprovals)]
