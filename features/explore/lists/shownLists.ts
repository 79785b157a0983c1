import { type Id, isSameId } from '#/app/ids'

interface List {
  id: Id
  isActive?: boolean
}

/** Lists that the reviewer put together, and in `previewList` those that shoppers may see. */
export type ShownLists<Item, Field extends string> = Record<Field, Item[]> & {
  previewList: Record<Field, Item[]> & { isFetching: boolean }
  isInitialFetching: boolean
  isFetching: boolean
  /** Why the last request failed; null if it did not. */
  error: unknown
}

/** After a deletion, the id of the list that is gone in place of the lists that are left. */
export type ListsAnswer<Item, Field extends string> = Partial<Record<Field, Item[]>> & { deletedId?: Id }

/** The reducer cases of a slice that holds such lists. An answer without lists leaves them as they are. */
export const shownLists = <Item extends List, Field extends string>(field: Field) => {
  type State = ShownLists<Item, Field>

  const setLists = (state: State, lists: Item[]) => {
    Object.assign(state, { [field]: lists })
    Object.assign(state.previewList, { [field]: lists.filter(({ isActive }) => isActive) })
  }

  return {
    initialState: {
      previewList: { [field]: [], isFetching: false },
      isInitialFetching: true,
      [field]: [],
      isFetching: false,
      error: null,
    } as unknown as State,

    request: (state: State) => {
      Object.assign(state, { isFetching: true, error: null })
    },

    success: (state: State, { payload }: { payload: ListsAnswer<Item, Field> }) => {
      const { deletedId, [field]: lists } = payload
      state.isFetching = false
      state.previewList.isFetching = false
      if (deletedId)
        setLists(
          state,
          state[field].filter(({ id }) => !isSameId(id, deletedId)),
        )
      else if (lists) setLists(state, lists)
    },

    failure: (state: State, { payload }: { payload: unknown }) => {
      state.isFetching = false
      state.error = payload
    },
  }
}
