import { StyleSheet, View } from 'react-native'
import { approvalLook } from '#/app/approval'
import { Colors, Fonts } from '#/app/theme'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import { BackdropGradientWrapper } from '#/ui/BackdropGradientWrapper'
import { Image } from '#/ui/Image'
import { Text } from '#/ui/Text'
import { explainStatus } from './explainStatus'
import { WILDCARD } from './ingredientMarkup'

interface Props {
  product: CatalogProduct
  isActiveInactiveIngredientsShouldShown: boolean
}

/** Why a product has its status: in the words of staff, or by the ingredients that are not approved. */
export function ApprovalExceptions({ product, isActiveInactiveIngredientsShouldShown }: Props) {
  const explanation = explainStatus(product, isActiveInactiveIngredientsShouldShown)
  if (!explanation) return null

  const { title, text, culprits } = explanation
  return (
    <BackdropGradientWrapper approvalStatus={product.approvalStatus}>
      <View style={styles.header}>
        <Image
          source={require('#/app/Images/Scan/tovin-avatar.png')}
          contentFit="contain"
          style={styles.portrait}
        />
        <View style={styles.reason}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {text && <Text>{text}</Text>}
        </View>
      </View>
      {culprits?.map(({ highlighterId, displayName, name, description }) => (
        <View key={highlighterId} style={styles.ingredient}>
          <Text style={styles.name}>{(displayName || name).replaceAll(WILDCARD, ' ').trim()}</Text>
          {description ? <Text>{description}</Text> : null}
        </View>
      ))}
    </BackdropGradientWrapper>
  )
}

export const ApprovalStatusText = ({ approvalStatus }: { approvalStatus?: string }) => (
  <Text style={[styles.status, { color: Colors.getApprovedStatusTextColor(approvalStatus) }]}>
    {approvalLook(approvalStatus).name}
  </Text>
)

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 6, marginBottom: 16 },
  portrait: { width: 50, height: 50, flexShrink: 0, borderRadius: 25 },
  reason: { flex: 1, gap: 4, paddingTop: 14 },
  title: { fontWeight: Fonts.weight.semiBold },
  ingredient: { gap: 2, marginBottom: 16 },
  name: { color: Colors.emberRed, fontWeight: Fonts.weight.semiBold, textTransform: 'capitalize' },
  status: { fontSize: Fonts.size.h2, fontWeight: Fonts.weight.semiBold },
})
