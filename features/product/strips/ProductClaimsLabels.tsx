import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import { Text } from '#/ui/Text'
import { Title } from '#/ui/Title'

/** What the package says of itself. */
export const ProductClaimsLabels = ({ product }: { product: CatalogProduct }) => (
  <>
    <Section label="Claims" value={product.claims} />
    <Section label="Labels" value={product.labels} />
  </>
)

const Section = ({ label, value }: { label: string; value?: string }) =>
  value?.trim() ? (
    <View style={styles.section}>
      <Title role="heading" style={styles.label}>
        {label}
      </Title>
      <Text style={styles.value}>{value}</Text>
    </View>
  ) : null

const styles = StyleSheet.create({
  section: { gap: 4, marginBottom: 12 },
  label: { fontSize: Fonts.size.base, fontWeight: Fonts.weight.semiBold },
  value: { color: Colors.textSecondary },
})
