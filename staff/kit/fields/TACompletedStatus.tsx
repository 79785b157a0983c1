import { StyleSheet, View } from 'react-native'
import type { TovinStatusReview } from '#/app/statuses'
import { Colors, Fonts } from '#/app/theme'
import { ApprovalBadge } from '#/ui/ApprovalBadge'
import { Text } from '#/ui/Text'

interface Props {
  approvalStatus?: TovinStatusReview | null
  light?: boolean
}

/** The status of a product, for staff who can't change it. */
export const TACompletedStatus = ({ approvalStatus, light = true }: Props) => (
  <View style={[styles.row, light && styles.light]}>
    <Text style={styles.label}>Tovin Approved</Text>
    <ApprovalBadge status={approvalStatus} style={styles.badge} />
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 14,
    paddingHorizontal: 26,
    borderBottomWidth: 2,
    borderBottomColor: Colors.white,
    backgroundColor: Colors.baseLight,
  },
  light: { borderBottomColor: Colors.baseLight, backgroundColor: Colors.white },
  label: { fontSize: Fonts.size.medium, fontWeight: Fonts.weight.semiBold, color: Colors.title },
  badge: { width: 30, height: 30 },
})
