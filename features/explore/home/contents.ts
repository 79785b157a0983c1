import type { RootState } from '#/app/store/rootState'
import type { Contents } from './sections'

const nothing: Contents = { listsByStore: [], lists: [], aisles: [], products: [], stores: [] }

/** The contents of the home's sections. Empty until it is known whether there is a deal above them. */
export const contentsOf = (state: RootState): Contents => {
  const { brand, isFetching } = state.spotlightBrand
  if (isFetching && !brand.name) return nothing
  return {
    listsByStore: state.categorizedTaLists.previewList.categorizedTaLists,
    lists: state.taLists.previewList.taLists,
    aisles: state.categories.previewList.categories,
    products: state.sellableProducts.products,
    stores: state.stores.previewList.stores,
  }
}

export const hasContents = (state: RootState) =>
  Object.values(contentsOf(state)).some(list => list.length > 0)

/** How the load of the contents has ended. Without a sign-in, nothing is asked for. */
export const outcomeOf = ({ auth, explore }: RootState) => {
  if (auth.isFetching || explore.isFetching) return undefined
  if (explore.isFinished) return explore.hasFailed ? 'failed' : 'arrived'
  return auth.error === null ? undefined : 'failed'
}

export const areListsLoading = ({ taLists, categories, stores }: RootState) =>
  taLists.previewList.isFetching || categories.previewList.isFetching || stores.previewList.isFetching

export const isAnythingLoading = (state: RootState) =>
  areListsLoading(state) ||
  state.categorizedTaLists.previewList.isFetching ||
  state.promotions.isFetching ||
  Boolean(state.sellableProducts.isSearching)
