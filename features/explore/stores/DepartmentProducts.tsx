import { StyleSheet, View } from 'react-native'
import type { ProductSummary } from '#/features/lists/records'
import { NoResults } from '#/ui/placeholders'
import { AislePageHeader } from './AislePageHeader'
import { ApprovedSwitch } from './ApprovedSwitch'
import { ProductGrid } from './ProductGrid'

interface Props {
  title: string
  products: ProductSummary[]
  /** Whether people may leave out what is not approved. */
  hasSwitch: boolean
  isApprovedOnly: boolean
  onSwitch: (isApprovedOnly: boolean) => void
  onBack: () => void
}

/** All products of a department. */
export const DepartmentProducts = ({
  title,
  products,
  hasSwitch,
  isApprovedOnly,
  onSwitch,
  onBack,
}: Props) => (
  <View>
    <AislePageHeader title={title} onBack={onBack} />
    {hasSwitch && (
      <View style={styles.status}>
        <ApprovedSwitch value={isApprovedOnly} onChange={onSwitch} />
      </View>
    )}
    {products.length > 0 ? (
      <ProductGrid products={products} eventKey="childCategorySeeAll" />
    ) : (
      <NoResults subTitle="" />
    )}
  </View>
)

const styles = StyleSheet.create({
  status: { marginBottom: 20, paddingHorizontal: 24 },
})
