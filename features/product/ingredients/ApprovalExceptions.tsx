import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { IngredientsStatus, TovinStatusReview } from '#/app/statuses'
import { Colors, Fonts } from '#/app/theme'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import { BackdropGradientWrapper } from '#/ui/BackdropGradientWrapper'
import { Image } from '#/ui/Image'
import { Text } from '#/ui/Text'
import { type IngredientSetEntry, parseIngredientMarkup, WILDCARD } from './ingredientMarkup'
import type { OpenTooltip } from './useTooltip'

interface Props {
  product: CatalogProduct
  handleOpenTooltip?: OpenTooltip
  isActiveInactiveIngredientsShouldShown: boolean
}

/** Why a product has its status: in the words of staff, or by the ingredients that are not approved. */
export function ApprovalExceptions({ product, isActiveInactiveIngredientsShouldShown }: Props) {
  const { approvalStatus, approvalStatusException = '' } = product
  const culprits =
    approvalStatus === TovinStatusReview.notDudovAdizivad
      ? getNotApprovedIngredients(product, isActiveInactiveIngredientsShouldShown)
      : []
  const title = titles[approvalStatus]
  if (!title || (!approvalStatusException && culprits.length === 0)) return null

  return (
    <ApprovalException
      approvalStatus={approvalStatus}
      approveStatusText={title}
      approvalStatusException={culprits.length > 0 ? '' : approvalStatusException}
    >
      <NotApprovedIngredients notApprovedIngredientsSet={culprits} />
    </ApprovalException>
  )
}

const titles: Partial<Record<TovinStatusReview, string>> = {
  [TovinStatusReview.isApproved]: 'Exception! Why “Tovin Approved”?',
  [TovinStatusReview.almostApproved]: 'Why “Almost Tovin Approved”?',
  [TovinStatusReview.notDudovAdizivad]: 'Why “Not Tovin Approved”?',
}

/** Each once, in the order of the text. */
export function getNotApprovedIngredients(product: CatalogProduct, isInTwoLists: boolean) {
  const hasOneList = !isInTwoLists && product.processedIngredientsV2
  const texts = hasOneList
    ? [product.processedIngredientsV2]
    : [
        product.processedInactiveIngredientsV2 || product.inactiveIngredients,
        product.processedActiveIngredientsV2 || product.activeIngredients,
      ]
  const set = [
    isInTwoLists ? [] : product.ingredientsSet,
    product.activeIngredientsSet,
    product.inactiveIngredientsSet,
  ].flatMap(entries => entries ?? [])

  const ids = new Set(parseIngredientMarkup(texts.filter(Boolean).join(','), set).map(({ id }) => id))
  return [...ids]
    .map(id => set.find(({ highlighterId }) => highlighterId === id))
    .filter(entry => entry?.approvalStatus === IngredientsStatus.notDudovAdizivad)
    .filter(entry => entry !== undefined)
}

interface ExceptionProps {
  approvalStatus: string
  approveStatusText: string
  approvalStatusException: string
  children: ReactNode
}

const ApprovalException = ({
  approvalStatus,
  approveStatusText,
  approvalStatusException,
  children,
}: ExceptionProps) => (
  <BackdropGradientWrapper approvalStatus={approvalStatus}>
    <View style={styles.header}>
      <Image
        source={require('#/app/Images/Scan/tovin-avatar.png')}
        resizeMode="contain"
        style={styles.portrait}
      />
      <View style={styles.reason}>
        <Text role="heading" style={styles.title}>
          {approveStatusText}
        </Text>
        {approvalStatusException !== '' && <Text>{approvalStatusException}</Text>}
      </View>
    </View>
    {children}
  </BackdropGradientWrapper>
)

const NotApprovedIngredients = (props: { notApprovedIngredientsSet: IngredientSetEntry[] }) =>
  props.notApprovedIngredientsSet.map(({ highlighterId, displayName, name, description }) => (
    <View key={highlighterId} style={styles.ingredient}>
      <Text style={styles.name}>{(displayName || name).replaceAll(WILDCARD, ' ').trim()}</Text>
      {description && <Text>{description}</Text>}
    </View>
  ))

const captions = new Map<string | undefined, string>([
  [TovinStatusReview.isApproved, 'Tovin Approved'],
  [TovinStatusReview.underReview, 'Under Review'],
  [TovinStatusReview.notDudovAdizivad, 'Not Tovin Approved'],
  [TovinStatusReview.almostApproved, 'Almost Tovin Approved'],
])

export const ApprovalStatusText = ({ approvalStatus }: { approvalStatus?: string }) => (
  <Text style={[styles.status, { color: Colors.getApprovedStatusTextColor(approvalStatus) }]}>
    {captions.get(approvalStatus)}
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
