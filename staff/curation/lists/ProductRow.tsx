import { StyleSheet, View } from 'react-native'
import { getApprovalImage } from '#/app/approval'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { logEvent } from '#/app/platform/analytics'
import { Colors } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { DragIcon } from '#/staff/kit/icons'
import { Image } from '#/ui/Image'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import type { PickedProduct } from './ProductsPicker'

interface Props {
  product: PickedProduct
  onRemove: () => void
  /** Whether the rows can be dragged. */
  hasHandle?: boolean
}

/** A product of a curated list. A press shows it as shoppers see it. */
export function ProductRow({ product: { id, name, approvalStatus }, onRemove, hasHandle }: Props) {
  const navigation = useAppNavigation()

  const open = () => {
    navigation.navigate('App', {
      screen: 'Explore',
      params: { screen: 'ProductDetails', params: { id: String(id) }, initial: false },
    })
    logEvent('recommendations_pdp', { productName: name ?? '' })
  }

  return (
    <View style={styles.row}>
      <Touchable onPress={open} style={styles.product}>
        {hasHandle && <DragIcon width={20} height={20} />}
        {approvalStatus && <Image source={getApprovalImage(approvalStatus)} style={styles.badge} />}
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </Touchable>
      <Touchable aria-label={`Remove ${name}`} hitSlop={HIT_SLOP_ALL_DIRECTIONS} onPress={onRemove}>
        <Image source={require('#/app/Images/close.png')} style={styles.cross} />
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    minHeight: 45,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 26,
    marginBottom: 8,
    paddingRight: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.primaryBorder,
    backgroundColor: Colors.white,
  },
  product: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  badge: { width: 20, height: 20 },
  name: { flex: 1 },
  cross: { width: 25, height: 25 },
})
