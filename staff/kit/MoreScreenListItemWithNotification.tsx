import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { ArrowIcon } from '#/ui/icons'
import { Text } from '#/ui/Text'
import { Toast } from '#/ui/Toast'
import { Touchable } from '#/ui/Touchable'

interface Props {
  title: string
  /** Number of waiting items. There is no badge for none. */
  amount?: number | string
  /** Shows that the amount is being loaded. */
  isNotificationLoading?: boolean
  /** Shown on a long press. Without it, a long press counts as a press. */
  tooltip?: string
  onPress: () => void
}

/** The row of the staff's menus. */
export const MoreScreenListItemWithNotification = ({
  title,
  amount,
  isNotificationLoading,
  tooltip,
  onPress,
}: Props) => (
  <Touchable
    activeOpacity={0.3}
    onPress={onPress}
    onLongPress={tooltip ? () => Toast(tooltip) : undefined}
    style={styles.row}
  >
    <Text numberOfLines={2} style={styles.title}>
      {title}
    </Text>
    {isNotificationLoading ? (
      <ActivityIndicator size="small" color="gray" />
    ) : (
      !!amount && (
        <View style={styles.badge}>
          <Text style={styles.amount}>{amount}</Text>
        </View>
      )
    )}
    <View style={styles.arrow}>
      <ArrowIcon width={arrowSize} height={arrowSize} rotate={180} fill={Colors.textTertiary} />
    </View>
  </Touchable>
)

const arrowSize = 30 + 10 * Fonts.fontScale

const styles = StyleSheet.create({
  row: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 22,
    paddingHorizontal: 16,
    borderRadius: 7,
    backgroundColor: Colors.white,
  },
  title: { flexShrink: 1, fontWeight: Fonts.weight.semiBold },
  badge: {
    minWidth: 24,
    alignItems: 'center',
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 100,
    backgroundColor: Colors.destructiveBackground,
  },
  amount: { fontSize: Fonts.size.small, fontWeight: Fonts.weight.semiBold, color: Colors.destructive },
  arrow: { width: 20, height: 20, marginLeft: 'auto', alignItems: 'center', justifyContent: 'center' },
})
