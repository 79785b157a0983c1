import { call, race, select, take } from 'typed-redux-saga'
import { apiClient } from '#/app/api/apiClient'
import { askServer } from '#/app/api/askServer'
import { queryOf } from '#/app/api/endpointSchema'
import type { ServerReply } from '#/app/api/replies'
import { type Id, isSameId } from '#/app/ids'
import type { ProfileState } from '#/app/session/profile'
import { rootSelectors } from '#/app/store/selectors'
import { endpointByRole } from '#/staff/kit/endpointByRole'

/** A shop that can deliver what is on a list. */
export interface Retailer {
  id: Id
  name: string
}

/** After a deletion, `deletedId` comes in place of the lists that are left. */
export type CuratedListsAnswer<List, Sent extends string> = ServerReply &
  Partial<Record<Sent, List[]>> & { instacartRetailers?: Retailer[]; deletedId?: Id }

export interface CuratedListsRequest {
  isRefreshing?: boolean
}

/**
 * The reducer cases of a slice that holds, in the field `held`, every curated list of one kind, even if shoppers
 * don't see it yet. The server sends them as `sent`.
 */
export const curatedLists = <List extends { id: Id }, Held extends string, Sent extends string>(
  held: Held,
  sent: Sent,
) => {
  type State = Record<Held, List[]> & {
    instacartRetailers: Retailer[]
    isFetching: boolean
    isRefreshing: boolean
    error: unknown
  }

  const setLists = (state: State, lists: List[]) => Object.assign(state, { [held]: lists })

  return {
    initialState: {
      [held]: [],
      instacartRetailers: [],
      isFetching: false,
      isRefreshing: false,
      error: {},
    } as unknown as State,

    request: (state: State, { payload }: { payload?: CuratedListsRequest }) => {
      if (payload?.isRefreshing) state.isRefreshing = true
      else state.isFetching = true
    },

    success: (state: State, { payload }: { payload: CuratedListsAnswer<List, Sent> }) => {
      const { deletedId, instacartRetailers, [sent]: lists } = payload
      Object.assign(state, { isFetching: false, isRefreshing: false })
      if (deletedId) {
        setLists(
          state,
          state[held].filter(({ id }) => !isSameId(id, deletedId)),
        )
        return
      }
      if (lists) setLists(state, lists)
      if (instacartRetailers) state.instacartRetailers = instacartRetailers
      state.error = {}
    },

    failure: (state: State, { payload }: { payload: unknown }) => {
      Object.assign(state, { isFetching: false, isRefreshing: false, error: payload })
    },
  }
}

/** The requests for both kinds of lists. Loads and deletions throw if the server refuses. */

type Kind = 'taList' | 'categorizedTaList'

function* endpointOf(name: `${Kind}s` | `${Kind}/priority` | `${Kind}/delete`) {
  return endpointByRole(yield* select(rootSelectors.getProfile), name, 'admin', 'promoteddataentry')
}

/** Returns nothing if a list is moved (`move`) before the answer comes, which would put it back. */
export function* readLists<Reply extends ServerReply>(kind: Kind, move: string) {
  const endpoint = (yield* endpointOf(`${kind}s`)).withParams(queryOf({ size: 0 }))
  const { reply } = yield* race({
    reply: call(() => askServer<Reply>(endpoint)),
    overtaken: take(move),
  })
  return reply
}

export function* saveOrder<Reply extends ServerReply>(kind: Kind, ids: string[]) {
  const endpoint = yield* endpointOf(`${kind}/priority`)
  return yield* call(() => apiClient.call<Reply>(endpoint, { json: { taLists: ids } }))
}

export function* deleteList(kind: Kind, id: Id) {
  const endpoint = (yield* endpointOf(`${kind}/delete`)).withId(encodeURIComponent(id))
  const { status } = yield* call(() => askServer(endpoint, { method: 'DELETE' }))
  return { deletedId: id, status }
}

/** The whole record of one list. Throws if it can't be loaded. */
export const readList = async <List>(profile: ProfileState, kind: Kind, id: Id) => {
  const endpoint = endpointByRole(profile, kind, 'admin', 'promoteddataentry').withId(encodeURIComponent(id))
  const reply = await askServer<ServerReply & { [kind in Kind]?: List }>(endpoint)
  const list = reply[kind]
  if (!list) throw reply
  return list
}
