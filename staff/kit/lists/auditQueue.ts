import type { Audited } from './AuditScreen'
import { createQueue, type QueueSettings } from './queue'

/** What an audit lists. If empty, the work of everybody on all days. */
export type Audit = Partial<Audited>

const everything: Audit = { userId: undefined, start: undefined, end: undefined }

/** A list of data entry's work, for those who check it. */
export const createAuditQueue = (
  settings: Pick<
    QueueSettings<Audit>,
    'actions' | 'update' | 'isAwaited' | 'isOpenAfterFirstPage' | 'closingFailure'
  >,
) => createQueue({ ...settings, pageSize: 8, question: everything })
