import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { askServer } from '#/app/api/askServer'
import { endpointSchema, queryOf } from '#/app/api/endpointSchema'
import { GENERAL_FAILURE } from '#/app/api/replies'
import { useKeepLoaded } from '#/app/navigation/useKeepLoaded'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { toastForThisUser } from '#/ui/toastConfig'
import { type CatalogProduct, initialProductValue, type ProductLookupResponse } from './catalogProduct'

const fetchProduct = async (id: string): Promise<CatalogProduct> => {
  const endpoint = endpointSchema.catalog['lookup/id']
    .withId(encodeURIComponent(id))
    .withParams(queryOf({ enableAlmostApproved: true }))
  const reply = await askServer<ProductLookupResponse>(endpoint)
  if (!reply.product) throw reply
  return { ...initialProductValue, ...reply.product }
}

/**
 * Loads a product, and loads it anew each time the user's allergens were saved: it may carry a warning now.
 * Until the answer comes, the last one stays. For a screen that has the product from elsewhere (`isKnown`),
 * nothing loads before the next save.
 * The hook serves only one id: a component that can change it needs the id as its `key`.
 */
export function useLoadedProduct(id: string, isKnown = false) {
  const navigation = useNavigation()
  const isSigningIn = useAppSelector(rootSelectors.getRefreshTokenIsFetching)
  const allergenSaves = useAppSelector(state => state.allergenSaves)
  const [product, setProduct] = useState<CatalogProduct>()
  const [hasFailed, setHasFailed] = useState(false)
  /** The number of saves at the last request. Another one has made its answer out of date. */
  const asked = useRef(isKnown ? allergenSaves : undefined)

  const load = async () => {
    setHasFailed(false)
    // Tokens that are being renewed come first: the end of that calls this again.
    if (isSigningIn || asked.current === allergenSaves) return
    asked.current = allergenSaves
    const tell = toastForThisUser()
    try {
      const loaded = await fetchProduct(id)
      if (asked.current === allergenSaves) setProduct(loaded)
    } catch {
      if (asked.current !== allergenSaves) return
      asked.current = undefined
      setHasFailed(true)
      // A product that stays in view may lack a warning.
      if ((isKnown || product) && navigation.isFocused()) tell(GENERAL_FAILURE)
    }
  }

  const start = useEffectEvent(load)
  // biome-ignore lint/correctness/useExhaustiveDependencies: new tokens and new allergens both call for a load
  useEffect(() => void start(), [isSigningIn, allergenSaves])
  useKeepLoaded(hasFailed, load, 'ifMissing')

  return { product, hasFailed, load }
}
