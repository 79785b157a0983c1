import { useKeepLoaded } from '#/app/navigation/useKeepLoaded'
import { useAction } from '#/app/store/useAction'
import { useAppSelector } from '#/app/store/useAppSelector'
import { BrandListScreen } from './BrandListScreen'
import { getFeaturedBrandsActions, setFeaturedBrandPriority } from './brandLists'

/** Staff choose the brands to put before shoppers, and drag them into their order. */
export function FeaturedBrandsScreen() {
  const load = useAction(getFeaturedBrandsActions.request)
  const reorder = useAction(setFeaturedBrandPriority)
  // The editor may have changed any of them.
  useKeepLoaded(true, load)

  return (
    <BrandListScreen
      kind="Featured"
      list={useAppSelector(state => state.featuredBrands)}
      load={load}
      flags={{ isFeatured: true, isFeaturedEnabled: true }}
      isShown={({ isFeaturedEnabled }) => isFeaturedEnabled !== false}
      onReorder={brands => reorder({ ids: brands.map(({ id }) => id) })}
    />
  )
}
