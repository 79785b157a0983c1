import { useEffect, useEffectEvent, useState } from 'react'
import { useStore } from 'react-redux'
import { askServer } from '#/app/api/askServer'
import { endpointSchema, queryOf } from '#/app/api/endpointSchema'
import { buildForm } from '#/app/api/forms'
import { showGeneralNetworkErrorToast } from '#/app/api/networkToasts'
import type { ServerReply } from '#/app/api/replies'
import type { Id } from '#/app/ids'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import type { RootState } from '#/app/store/rootState'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { getSpotlightBrandActions, type SpotlightBrand } from '#/features/explore/brands/spotlightBrand'
import { newPicture } from '#/staff/curation/newPicture'
import { useDecisions } from '#/staff/kit/editor/useDecisions'
import { useDraft } from '#/staff/kit/editor/useDraft'
import { endpointByRole } from '#/staff/kit/endpointByRole'
import { tellError, tellTrouble } from '#/staff/kit/failures'

interface Reply extends ServerReply {
  spotlightBrand?: Partial<SpotlightBrand>
}

interface Named {
  id: Id
  name: string
}

/** The deal as the form shows it. */
export const dealOf = ({ brand, relatedBrands, ...deal }: SpotlightBrand) => ({
  ...deal,
  imageFile: '',
  brand: { id: brand.originalId || brand.id, name: brand.name } as Partial<Named>,
  relatedBrands: relatedBrands.map(({ id, name }): Named => ({ id, name })),
})

export const dealForm = async (deal: ReturnType<typeof dealOf>) =>
  buildForm(
    ['isSpotlightEnabled', deal.isSpotlightEnabled],
    ...(await newPicture('image', deal.image, deal.imageFile)),
    ['brandId', deal.brand.id ?? ''],
    ['promoDetail', deal.promoDetail],
    ['detailPagePromoDetail', deal.detailPagePromoDetail],
    ['isPromoNeeded', deal.isPromoNeeded],
    ...(deal.isPromoNeeded ? [['promoCode', deal.promoCode] as const] : []),
    ['buttonText', deal.buttonText],
    ['detailPageButtonText', deal.detailPageButtonText],
    ['buttonUrl', deal.buttonUrl],
    ['description', deal.description],
    ['expirationDetail', deal.expirationDetail],
    ['relatedBrands', deal.relatedBrands.map(({ id }) => id).join(', ')],
  )

/** The deal with its related brands, which the home does without. */
const readDeal = () => {
  const query = queryOf({ showRelatedProducts: false, showRelatedBrands: true })
  return askServer<Reply>(endpointSchema.catalog['navigation/brands/spotlight'].withParams(query))
}

/** What staff can do with the deal of the day. The shopper's home on this device shows what they save at once. */
export const useSpotlightBrand = () => {
  const navigation = useAppNavigation<'EditSpotlightBrand'>()
  const store = useStore<RootState>()
  const held = () => dealOf(rootSelectors.getSpotlightBrand(store.getState()))
  const profile = useAppSelector(rootSelectors.getProfile)
  const { draft, change, renew, field } = useDraft(held)
  const { once, send, isBusy, isDone } = useDecisions(undefined, draft.brand.name)
  const [loading, setLoading] = useState<'underWay' | 'done' | 'failed'>('underWay')

  const take = (reply?: Reply) => {
    // An answer without the deal would blank the home and the form.
    if (!reply?.spotlightBrand) return
    store.dispatch(getSpotlightBrandActions.success(reply))
    renew(held())
  }

  // Loads the related brands, which a save sends too: without them it would delete them.
  const load = once(async () => {
    setLoading('underWay')
    try {
      take(await readDeal())
      setLoading('done')
    } catch {
      setLoading('failed')
      showGeneralNetworkErrorToast()
    }
  })
  const open = useEffectEvent(load)
  useEffect(() => void open(), [])

  const save = once(async () => {
    await send({
      endpoint: endpointByRole(profile, 'brand/spotlight/update', 'admin', 'promoteddataentry'),
      form: () => dealForm(draft),
      onDone: take,
      tell: failure => (failure.isRejected ? tellTrouble : tellError)(failure),
    })
  })

  return {
    draft,
    change,
    field,
    load,
    save,
    isBusy: isBusy || loading === 'underWay',
    hasFailed: loading === 'failed',
    dialog: {
      isVisible: isDone,
      title: 'Spotlight brand has been updated',
      links: [{ text: 'Back to Marketing', onPress: () => navigation.popTo('MarketingPanel') }],
    },
  }
}
