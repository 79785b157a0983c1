import { type ActionReducerMapBuilder, createReducer, type Reducer } from '@reduxjs/toolkit'
import { MAX_REQUEST_ATTEMPT } from '#/app/constants'
import { type Id, isSameId } from '#/app/ids'
import { TovinStatusReview } from '#/app/statuses'
import type { Action, familyActions } from '#/app/store/buildAction'
import { type PagedState, pagedList } from '#/app/store/pagedList'
import type { PageRequest } from '#/app/store/pagedSteps'
import { type EmployeeProduct, mutateProduct } from '#/staff/kit/employeeProduct'
import { decisionsTaken, type ExistingListUpdate } from './queueUpdates'

/** What a screen dispatches: the page, and the parts of the question that have changed. */
export type QueueRequest<Question extends object> = PageRequest & Partial<Question>

export type QueueAnswer = PageRequest & {
  products?: EmployeeProduct[]
  total?: number
  /** How many of all are not judged yet. */
  pendingTotal?: number
  searchText?: string
  arrivedAt?: number
}

interface Asked<Question extends object> {
  /** What the page asked for last was asked with. People may have changed their choice since. */
  asked: Question
  /** What the listed products were asked with. */
  listed: Question
}

export type QueueState<
  Question extends object,
  Fields extends object = object,
> = PagedState<EmployeeProduct> & Question & Asked<Question> & Fields

/** Any creator of actions with that payload. */
export type Creator<Payload> = { type: string } & ((...args: never[]) => Action<Payload>)

export interface QueueSettings<Question extends object, Fields extends object = object> {
  actions: ReturnType<typeof familyActions<QueueRequest<Question>, QueueAnswer>>
  pageSize: number
  /**
   * What the list is loaded with, such as sort key, filter and switches, each with the value that it starts with. The
   * worker takes it from `asked`.
   */
  question: Question
  /** The parts of the question that a new first page keeps. The others are reset unless the request names them. */
  keeps?: (keyof Question)[]
  /** Each sets a part of the question, for the next request. */
  setters?: Creator<Partial<Question>>[]
  /** The old items stay until a first page arrives, unless it is asked for with another question. */
  keepsItems?: boolean
  /** Every sign-in asks for its first page, so that it counts as loading from the start. */
  isAwaited?: boolean
  /** For first pages whose total may be too low: only a further page ends the list. */
  isOpenAfterFirstPage?: boolean
  /** After this many failures in a row the list stops loading. */
  closingFailure?: number
  /** The action for a product that the review editor has saved. */
  update?: Creator<ExistingListUpdate>
  /** What takes that product out of the list: a verdict, `skip` in the update, or either. */
  leavesBy?: 'judgement' | 'skip' | 'either'
  /** The action for a product that was dealt with. It leaves the list. */
  decided?: Creator<{ productId: Id }>
  /** Further fields, which loading leaves alone. `pendingTotal` is kept up to date, where there is one. */
  fields?: Fields
  /** The actions that change them. */
  cases?: (
    builder: ActionReducerMapBuilder<QueueState<Question, Fields>>,
    queue: {
      initialState: QueueState<Question, Fields>
      remove: (state: PagedState<EmployeeProduct>, ids: Id[]) => void
    },
  ) => void
}

/** Any queue, as its shared steps see it. */
type Queue = PagedState<EmployeeProduct> & Asked<object> & Record<string, unknown>

/** A list of products that wait for the staff: its pages, what they are loaded with, and what decisions take out. */
export const createQueue = <Question extends object, Fields extends object = object>({
  actions,
  pageSize,
  question,
  keeps = [],
  setters = [],
  keepsItems = false,
  isAwaited = false,
  isOpenAfterFirstPage,
  closingFailure = MAX_REQUEST_ATTEMPT + 1,
  update,
  leavesBy = 'judgement',
  decided,
  fields,
  cases,
}: QueueSettings<Question, Fields>) => {
  type State = QueueState<Question, Fields>
  const pages = pagedList<EmployeeProduct>({
    pageSize,
    isOpenAfterFirstPage,
    closingFailure,
    firstPageResets: keepsItems ? undefined : {},
  })
  const initialState = {
    ...pages.initialState,
    isInitialFetching: isAwaited,
    error: null,
    ...question,
    asked: question,
    listed: question,
    ...fields,
  } as State

  const takeQuestion = (state: Queue, request: PageRequest & Record<string, unknown>) => {
    for (const [part, start] of Object.entries(question)) {
      const isKept = keeps.includes(part as keyof Question)
      const held = request.isInitialFetching ? (isKept && state[part]) || start : state[part]
      state[part] = request[part] ?? held
    }
  }

  const questionOf = (state: Queue) =>
    Object.fromEntries(Object.keys(question).map(part => [part, state[part]]))

  const isOther = (state: Queue, request: Record<string, unknown>) =>
    Object.keys(question).some(part => request[part] !== undefined && request[part] !== state[part])

  const takeOut = (state: Queue, id: Id) => {
    const product = state.products.find(listed => isSameId(listed.id, id))
    if (typeof state.pendingTotal === 'number' && product?.approvalStatus === TovinStatusReview.underReview)
      state.pendingTotal -= 1
    pages.remove(state, [id])
    state.total = Math.max(0, state.total - 1)
  }

  const reducer = createReducer(initialState as Queue, builder => {
    builder
      .addCase(actions.request, (state, { payload }) => {
        const { isInitialFetching, isRefreshing, isMoreFetching, isSearching, page = 0 } = payload
        pages.request(state, {
          payload: { isInitialFetching, isRefreshing, isMoreFetching, isSearching, page },
        })
        // Without an answer, the old items would look like the new ones.
        if (keepsItems && isInitialFetching && isOther(state, payload))
          Object.assign(state, { products: [], arrivedPage: -1, total: 0 })
        if (!isMoreFetching) takeQuestion(state, payload)
        // Further pages are asked for as the first one was.
        state.asked = isMoreFetching ? state.listed : questionOf(state)
        if (!state.errorCounter) state.error = null
      })
      .addCase(actions.success, (state, { payload }) => {
        // Ignores the answer to a search that was given up.
        if (payload.isSearching && (payload.searchText ?? state.searchText) !== state.searchText) return
        const products = payload.products?.map(product => ({ ...product, listedAt: payload.arrivedAt }))
        pages.success(state, { payload: { ...payload, products } })
        if (!payload.isMoreFetching) state.listed = state.asked
        state.error = null
        if ('pendingTotal' in state) state.pendingTotal = payload.pendingTotal ?? 0
      })
      .addCase(actions.failure, pages.failure)
      .addCase(decisionsTaken, (state, { payload }) => pages.countDecisions(state, payload.amount))

    for (const setter of setters)
      builder.addCase(setter.type, (state, { payload }: Action<Partial<Question>>) => {
        Object.assign(state, payload)
      })
    if (update)
      builder.addCase(update.type, (state, { payload }: Action<ExistingListUpdate>) => {
        const { product, newImage, fromSearch, skip } = payload
        const isJudged = !fromSearch && product.approvalStatus !== TovinStatusReview.underReview
        const isGone = (isJudged && leavesBy !== 'skip') || (skip && leavesBy !== 'judgement')
        if (isGone) takeOut(state, product.id)
        else
          state.products = state.products.map(listed =>
            isSameId(listed.id, product.id) ? mutateProduct(listed, product, newImage) : listed,
          )
      })
    if (decided)
      builder.addCase(decided.type, (state, { payload }: Action<{ productId: Id }>) =>
        takeOut(state, payload.productId),
      )
    cases?.(builder as unknown as ActionReducerMapBuilder<State>, { initialState, remove: pages.remove })
  })

  return { ...pages, initialState, reducer: reducer as unknown as Reducer<State> }
}
