import { StyleSheet, View } from 'react-native'
import { getApprovalImage } from '#/app/approval'
import { TovinStatusReview } from '#/app/statuses'
import { Colors } from '#/app/theme'
import { Image } from '#/ui/Image'
import { RadioDropdown } from './RadioDropdown'

export const ApprovalStatuses = [
  { label: 'Tovin Approved', value: TovinStatusReview.isApproved },
  { label: 'Almost Tovin Approved', value: TovinStatusReview.almostApproved },
  { label: 'Not Tovin Approved', value: TovinStatusReview.notDudovAdizivad },
  { label: 'Under Review', value: TovinStatusReview.underReview },
] as const

interface Props {
  /** A missing or unknown status shows as under review. */
  value?: TovinStatusReview | null
  onChange: (status: TovinStatusReview) => void
}

/** The status of a product, for staff who decide about it. */
export function ApprovalDropdown({ value, onChange }: Props) {
  const selected = ApprovalStatuses.find(status => status.value === value) ?? ApprovalStatuses[3]

  return (
    <RadioDropdown
      title="Approval Status"
      items={choices}
      value={selected.value}
      mark={<View style={[styles.dot, { backgroundColor: Colors.getApprovalColor(selected.value) }]} />}
      onChange={onChange}
    />
  )
}

const styles = StyleSheet.create({
  dot: { width: 10, height: 10, borderRadius: 5 },
  badge: { width: 30, height: 30 },
})

const choices = ApprovalStatuses.map(status => ({
  ...status,
  icon: <Image source={getApprovalImage(status.value)} contentFit="contain" style={styles.badge} />,
}))
