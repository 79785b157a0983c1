import { StyleSheet, View } from 'react-native'
import { approvalLooks } from '#/app/approval'
import { TovinStatusReview } from '#/app/statuses'
import { Colors } from '#/app/theme'
import { Image } from '#/ui/Image'
import { RadioDropdown } from './RadioDropdown'

interface Props {
  /** A missing or unknown status shows as under review. */
  value?: TovinStatusReview | null
  onChange: (status: TovinStatusReview) => void
}

/** The status of a product, for staff who decide about it. */
export function ApprovalDropdown({ value, onChange }: Props) {
  const selected = choices.find(choice => choice.value === value)?.value ?? TovinStatusReview.underReview

  return (
    <RadioDropdown
      title="Approval Status"
      items={choices}
      value={selected}
      mark={<View style={[styles.dot, { backgroundColor: Colors.getApprovalColor(selected) }]} />}
      onChange={onChange}
    />
  )
}

const styles = StyleSheet.create({
  dot: { width: 10, height: 10, borderRadius: 5 },
  badge: { width: 30, height: 30 },
})

const choices = Object.values(TovinStatusReview).map(value => ({
  label: approvalLooks[value].name,
  value,
  icon: <Image source={approvalLooks[value].badge} contentFit="contain" style={styles.badge} />,
}))
