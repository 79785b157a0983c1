import { call, put } from 'typed-redux-saga'
import { askServer } from '#/app/api/askServer'
import { type Endpoint, type QueryValues, queryOf } from '#/app/api/endpointSchema'
import type { ServerReply } from '#/app/api/replies'
import type { Action } from '#/app/store/buildAction'

/** Stores, brands or categories: a short list for the home, and the whole one for the screen of its own. */
export type CatalogueList<Item, Field extends string> = Record<Field, Item[]> & {
  previewList: Record<Field, Item[]> & { isFetching: boolean }
  isFetching: boolean
  error: unknown
}

type Answer<Item, Field extends string> = { payload: Partial<Record<Field, Item[]>> }

/** The reducer cases of such a slice. An answer without a list counts as an empty one. */
export const catalogueList = <Item, Field extends string>(field: Field) => {
  type State = CatalogueList<Item, Field>

  const setFetching = (state: State, isFetching: boolean) => {
    state.isFetching = isFetching
    state.previewList.isFetching = isFetching
  }

  return {
    initialState: {
      previewList: { [field]: [], isFetching: false },
      [field]: [],
      isFetching: false,
      error: {},
    } as unknown as State,

    request: (state: State) => setFetching(state, true),
    end: (state: State) => setFetching(state, false),

    preview: (state: State, { payload }: Answer<Item, Field>) => {
      Object.assign(state.previewList, { [field]: payload[field] ?? [] })
      setFetching(state, false)
    },

    whole: (state: State, { payload }: Answer<Item, Field>) => {
      Object.assign(state, { [field]: payload[field] ?? [] })
      setFetching(state, false)
    },

    failure: (state: State, { payload }: { payload: unknown }) => {
      setFetching(state, false)
      state.error = payload
    },
  }
}

interface Settings<Request, Reply> {
  endpoint: Endpoint
  /** What follows the size in the address. */
  query: (request: Request) => QueryValues | Promise<QueryValues>
  preview: (reply: Reply) => Action
  whole: (reply: Reply) => Action
  failure: (error: unknown) => Action
}

/** Makes the worker of such a slice. Without a size it loads the whole list. */
export const catalogueListWorker = <Request extends { size?: number }, Reply extends object>({
  endpoint,
  query,
  preview,
  whole,
  failure,
}: Settings<Request, Reply>) =>
  function* loadList({ payload }: Action<Request>) {
    try {
      const { size = 0 } = payload
      const params = queryOf({ size, ...(yield* call(async () => query(payload))) })
      const reply = yield* call(() => askServer<ServerReply & Reply>(endpoint.withParams(params)))
      yield* put(size ? preview(reply) : whole(reply))
    } catch (error) {
      yield* put(failure(error))
    }
  }
