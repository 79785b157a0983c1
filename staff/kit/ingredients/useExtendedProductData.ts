import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { showGeneralNetworkErrorToast } from '#/app/api/networkToasts'
import type { ProductDraft } from '#/staff/kit/editor/productDraft'
import { useIsMounted } from '#/staff/kit/useIsMounted'
import { Toast } from '#/ui/Toast'
import { useOnePress } from '#/ui/useOnePress'
import { findBrandId, lookUpOutside, type OutsideData, trackOutsideData } from './outsideData'

export type OutsideChanges = Partial<Pick<ProductDraft, 'largeImage' | 'name' | 'brand' | 'ingredients'>>

/** Below it people have begun to read and type. */
const OVER_THE_PHOTO = { position: 'top', yOffset: 30 } as const

interface Settings {
  upc: string
  onSubmit: (changes: OutsideChanges) => void
  isShown: boolean
}

/** What other databases know of one barcode, and what of it is ticked to be taken over. */
export const useExtendedProductData = ({ upc, onSubmit, isShown }: Settings) => {
  const once = useOnePress()
  const isMounted = useIsMounted()
  const [isFetching, setIsFetching] = useState(true)
  const [data, setData] = useState<OutsideData>()
  const [lastCalledDate, setLastCalledDate] = useState<Date>()
  const [isVisible, setIsVisible] = useState(false)
  const [chosen, setChosen] = useState<OutsideData>({})
  const [isSubmitting, setIsSubmitting] = useState(false)
  /** Turns false when people close the dialog: a late answer must not change the form then. */
  const isWanted = useRef(false)

  // Data that arrives while the product is being saved is shown neither then nor afterwards.
  if (isVisible && !isShown) setIsVisible(false)

  const look = async (force?: boolean) => {
    setIsFetching(true)
    const found = await lookUpOutside(upc, force).catch(() => undefined)
    if (!isMounted()) return
    if (!found?.data && !found?.lastCalledDate) Toast('No External Data Available', OVER_THE_PHOTO)
    setData(found?.data)
    if (found) setLastCalledDate(found.lastCalledDate)
    setIsFetching(false)
    if (force && found?.data) setIsVisible(true)
  }
  const lookFirst = useEffectEvent(() => look())
  useEffect(() => {
    lookFirst()
  }, [])

  const close = () => {
    isWanted.current = false
    setIsVisible(false)
    setChosen({})
  }

  const submit = once(async () => {
    isWanted.current = true
    setIsSubmitting(true)
    const { brandName, ...changes } = chosen
    const id = brandName && (await findBrandId(brandName).catch(() => undefined))
    await trackOutsideData(upc).catch(showGeneralNetworkErrorToast)
    if (!isMounted()) return
    setIsSubmitting(false)
    if (!isWanted.current) return
    onSubmit(brandName ? { ...changes, brand: { id, name: brandName } } : changes)
    close()
    look()
  })

  return {
    data,
    lastCalledDate,
    isFetching,
    reload: () => look(true),
    isVisible,
    open: () => setIsVisible(true),
    close,
    chosen,
    toggle: (field: keyof OutsideData) =>
      setChosen(({ [field]: held, ...others }) => (held ? others : { ...others, [field]: data?.[field] })),
    submit,
    isSubmitting,
  }
}
