import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { ApprovalBadge } from '#/ui/ApprovalBadge'
import { Image } from '#/ui/Image'
import { shadow } from '#/ui/shadow'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { SelectionCover } from './SelectionCover'

interface Props {
  item: EmployeeProduct
  handlePress: (item: EmployeeProduct) => void
  handleLongPress?: (item: EmployeeProduct) => void
  withPicture?: boolean
  withApprovalIcon?: boolean
  /** How often shoppers scanned the product, if the server tells. */
  withCounter?: boolean
  /** Staff are choosing several products. */
  multiSelect?: boolean
  /** Staff are moving it to another place. */
  isDragged?: boolean
}

/** The card of a product in the staff's lists. */
export function ProductListItem({
  item,
  handlePress,
  handleLongPress,
  withPicture = true,
  withApprovalIcon = false,
  withCounter = true,
  multiSelect = false,
  isDragged = false,
}: Props) {
  const { name, upc, smallImage, approvalStatus, scanCounter, isSelected = false, photoRevision } = item

  return (
    <Touchable
      role={multiSelect ? 'checkbox' : 'button'}
      aria-checked={multiSelect ? isSelected : undefined}
      activeOpacity={0.6}
      onPress={() => handlePress(item)}
      onLongPress={handleLongPress && (() => handleLongPress(item))}
      style={[styles.card, isDragged && shadow.drug]}
    >
      {withPicture && (
        <Image
          key={`${smallImage} ${photoRevision}`}
          source={smallImage ? { uri: smallImage } : require('#/app/Images/product-placeholder.png')}
          contentFit="contain"
          style={styles.picture}
        />
      )}
      <Text style={styles.name}>{name || upc}</Text>
      {withApprovalIcon && <ApprovalBadge status={approvalStatus} style={styles.badge} />}
      {withCounter && scanCounter != null && (
        <View style={styles.counter}>
          <Text style={[styles.count, scanCounter > MANY_SCANS && styles.highCount]}>{scanCounter}</Text>
        </View>
      )}
      {multiSelect && <SelectionCover isSelected={isSelected} style={styles.cover} />}
    </Touchable>
  )
}

const MANY_SCANS = 50

const RADIUS = 7

const styles = StyleSheet.create({
  card: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 15,
    marginBottom: 12,
    padding: 10,
    borderRadius: RADIUS,
    backgroundColor: Colors.white,
    ...StyleSheet.flatten(shadow.container),
  },
  picture: { width: 72, height: 72 },
  name: { flex: 1, minWidth: 0, fontWeight: Fonts.weight.semiBold },
  badge: { width: 36, height: 36 },
  counter: {
    minWidth: 35,
    minHeight: 35,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 100,
    borderColor: Colors.darkBgColor,
  },
  count: { fontSize: Fonts.size.medium, fontWeight: Fonts.weight.bold, color: Colors.accent },
  highCount: { color: Colors.destructive },
  cover: { borderRadius: RADIUS },
})
