import { StyleSheet, View } from 'react-native'
import { IngredientsStatus } from '#/app/statuses'
import { Colors, Fonts } from '#/app/theme'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

interface Props {
  approvalStatus: IngredientsStatus
  setApprovalStatus: (status: IngredientsStatus) => void
  disabled?: boolean
}

/** The four verdicts on an ingredient, each in its colour. */
export const IngredientApprovalStatusPicker = ({ approvalStatus, setApprovalStatus, disabled }: Props) => (
  <View style={styles.field}>
    <Text style={styles.title}>Approval Status</Text>
    <View role="radiogroup" aria-label="Approval Status" style={styles.buttons}>
      {choices.map(({ label, status, tint, color }) => (
        <Touchable
          key={status}
          role="radio"
          aria-checked={status === approvalStatus}
          disabled={disabled}
          onPress={() => setApprovalStatus(status)}
          style={[
            styles.button,
            { backgroundColor: tint },
            status === approvalStatus && styles.chosen,
            disabled && styles.disabled,
          ]}
        >
          <Text style={[styles.label, { color }]}>{label}</Text>
        </Touchable>
      ))}
    </View>
  </View>
)

const choices = [
  {
    label: 'Approved',
    status: IngredientsStatus.isApproved,
    tint: Colors.primaryTransparent,
    color: Colors.primary,
  },
  {
    label: 'Not Approved',
    status: IngredientsStatus.notDudovAdizivad,
    tint: Colors.errorTransparent,
    color: Colors.error,
  },
  {
    label: 'Not Ideal',
    status: IngredientsStatus.notIdeal,
    tint: Colors.notIdealProductDetailBackground,
    color: Colors.title,
  },
  {
    label: 'Under Review',
    status: IngredientsStatus.underReview,
    tint: Colors.underReviewProductDetailBackground,
    color: Colors.title,
  },
]

const styles = StyleSheet.create({
  field: { gap: 6 },
  title: { fontSize: Fonts.size.small, fontWeight: Fonts.weight.semiBold, color: Colors.textSecondary },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  button: {
    flexGrow: 1,
    flexBasis: '45%',
    alignItems: 'center',
    paddingVertical: 10,
    borderWidth: 2,
    borderColor: Colors.transparent,
    borderRadius: 8,
  },
  chosen: { borderColor: Colors.title },
  disabled: { opacity: 0.5 },
  label: { fontSize: Fonts.size.medium, fontWeight: Fonts.weight.semiBold },
})
