import { StyleSheet } from 'react-native'
import { Colors } from '#/app/theme'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { SelectionCover } from '#/staff/kit/lists/SelectionCover'
import { Image } from '#/ui/Image'
import { Touchable } from '#/ui/Touchable'

interface Props {
  request: EmployeeProduct
  onPress: () => void
  onLongPress: () => void
  /** Staff are choosing several requests. */
  isSelectable: boolean
}

/** The photo of a package that a shopper has sent. */
export const RequestTile = ({ request, onPress, onLongPress, isSelectable }: Props) => {
  const { upc, largeImage, isSelected = false } = request
  const placeholder = require('#/app/Images/product-placeholder.png')

  return (
    <Touchable
      role={isSelectable ? 'checkbox' : 'button'}
      aria-label={`Photo of ${upc}`}
      aria-checked={isSelectable ? isSelected : undefined}
      onPress={onPress}
      onLongPress={onLongPress}
      style={styles.tile}
    >
      <Image
        source={largeImage ? { uri: largeImage } : placeholder}
        defaultSource={placeholder}
        contentFit="contain"
        style={styles.photo}
      />
      {isSelectable && <SelectionCover isSelected={isSelected} style={styles.cover} />}
    </Touchable>
  )
}

/** Half of the space between two tiles. */
export const TILE_MARGIN = 12

const styles = StyleSheet.create({
  tile: { aspectRatio: 1, margin: TILE_MARGIN, backgroundColor: Colors.white },
  photo: { flex: 1 },
  cover: { paddingTop: 9, paddingRight: 11, borderWidth: 2 },
})
