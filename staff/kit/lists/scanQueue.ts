import type { NetworkActionSet } from '#/app/store/actionTypes'
import { actionCreator, familyActions } from '#/app/store/buildAction'
import type { FilterChoice } from './FilterDropdown'
import { type Creator, createQueue, type QueueAnswer, type QueueRequest } from './queue'
import type { ExistingListUpdate } from './queueUpdates'
import { InitialSortType } from './scanOrder'

const question = {
  sortType: InitialSortType as string,
  /** Shows only what staff have set aside. */
  isSuppressed: false,
  filter: {} as FilterChoice,
}

interface Settings {
  family: NetworkActionSet
  sort: string
  suppressed: string
  update: Creator<ExistingListUpdate>
  leavesBy?: 'skip'
  isAwaited?: boolean
  isOpenAfterFirstPage?: boolean
}

/** A queue that shows first what shoppers scan most. */
export const createScanQueue = ({ family, sort, suppressed, ...settings }: Settings) => {
  const actions = familyActions<QueueRequest<typeof question>, QueueAnswer>(family)
  const setSort = actionCreator(sort, (sortType: string) => ({ sortType }))
  const setSuppressed = actionCreator(suppressed, (isSuppressed: boolean) => ({ isSuppressed }))
  const queue = createQueue({
    actions,
    pageSize: 8,
    question,
    keeps: ['sortType'],
    setters: [setSort, setSuppressed],
    leavesBy: 'either',
    ...settings,
  })
  return { ...queue, actions, setSort, setSuppressed }
}

export type ScanQueue = ReturnType<typeof createScanQueue>
