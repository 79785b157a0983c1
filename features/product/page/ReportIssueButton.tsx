import { StyleSheet } from 'react-native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Colors, Fonts } from '#/app/theme'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

interface Props {
  product: CatalogProduct
  from?: 'product' | 'scan'
}

/** For staff who may report, and for super scanners. */
export function ReportIssueButton({ product, from = 'scan' }: Props) {
  const navigation = useAppNavigation<'ProductDetails'>()
  const { isSuperScanner, isAdmin, isPromotedDataEntry } = useAppSelector(rootSelectors.getProfile)
  if (!isSuperScanner && !isAdmin && !isPromotedDataEntry) return null

  return (
    <Touchable
      onPress={() => navigation.navigate('ProductIssuesScreen', { product, from })}
      style={styles.pill}
    >
      <Text style={styles.label}>Report Issue</Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    width: 150 * Fonts.fontScale,
    marginBottom: 16,
    paddingVertical: 14,
    paddingHorizontal: 24,
    borderRadius: 50,
    backgroundColor: Colors.pastelLagoon,
  },
  label: { fontWeight: Fonts.weight.semiBold, textAlign: 'center' },
})
