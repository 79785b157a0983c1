import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { showGeneralNetworkErrorToast } from '#/app/api/networkToasts'
import { badgeLook } from '#/app/approval'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { Colors } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import { productSetState } from '#/features/product/productActions'
import { readStaffRecord } from '#/features/product/staffRecord'
import { Image } from '#/ui/Image'
import { Loader } from '#/ui/Loader'
import { Touchable } from '#/ui/Touchable'
import { useOnePress } from '#/ui/useOnePress'

/** The badge of a product, over the lower edge of the block that holds it. It takes staff to the editor. */
export function ApprovalStatus({ product }: { product: CatalogProduct }) {
  const { isAdmin, isDataEntry, isPromotedDataEntry } = useAppSelector(rootSelectors.getProfile)
  const { openEditor, isOpening } = useOpenEditor(product)
  const isEditable = Boolean(product.id) && (isAdmin || isDataEntry || isPromotedDataEntry)
  const badge = <ApprovalStatusIcon approvalStatus={product.approvalStatus} />

  // To shoppers it is no button, not even one that is switched off.
  if (!isEditable) return <View style={styles.place}>{badge}</View>
  return (
    <Touchable
      aria-label="Edit this product"
      aria-busy={isOpening}
      hitSlop={HIT_SLOP_ALL_DIRECTIONS}
      onPress={openEditor}
      style={styles.place}
    >
      {badge}
      <Loader global isFetching={isOpening} customStyles={styles.veil} />
    </Touchable>
  )
}

export const ApprovalStatusIcon = ({ approvalStatus }: { approvalStatus?: string }) => (
  <View style={styles.circle}>
    <Image source={badgeLook(approvalStatus).badge} contentFit="contain" style={styles.picture} />
  </View>
)

/**
 * The editor lies over the profile menu, so that going back leads there. It gets the product as the server has it now,
 * with what was changed since this page has loaded.
 */
const useOpenEditor = (product: CatalogProduct) => {
  const navigation = useAppNavigation<'ProductDetails'>()
  const dispatch = useAppDispatch()
  const once = useOnePress()
  const [isOpening, setIsOpening] = useState(false)

  const openEditor = once(async () => {
    setIsOpening(true)
    const record = await readStaffRecord(product.id).catch(() => undefined)
    setIsOpening(false)
    // People may have left the page by now.
    if (!navigation.isFocused()) return
    if (!record) return showGeneralNetworkErrorToast()
    const params = {
      ...product,
      ...record,
      forceModifyProduct: (fields: Partial<CatalogProduct>) => dispatch(productSetState({ ...fields })),
      fromProduct: true,
    }
    const routes = [{ name: 'MoreScreen' }, { name: 'EditProduct', params }] as const
    navigation.navigate('More', { state: { routes: [...routes] } })
  })
  return { openEditor, isOpening }
}

const DIAMETER = 96

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: -32, left: '50%', marginLeft: -DIAMETER / 2 },
  circle: {
    width: DIAMETER,
    height: DIAMETER,
    padding: 6,
    borderRadius: DIAMETER / 2,
    backgroundColor: Colors.white,
  },
  picture: { flex: 1 },
  veil: { borderRadius: DIAMETER / 2, backgroundColor: 'rgba(255, 255, 255, 0.85)' },
})
