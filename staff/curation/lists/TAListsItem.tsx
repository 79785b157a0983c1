import { StyleSheet } from 'react-native'
import type { Id } from '#/app/ids'
import { Colors } from '#/app/theme'
import { SearchableDropdownItem } from '#/ui/SearchableDropdownItem'

interface Props {
  list: { id: Id; name: string; image?: string; isActive?: boolean }
  isDragged: boolean
  isOpening: boolean
  onPress: () => void
  /** Whether this list is selected. Undefined while curators are not selecting any. */
  isChosen?: boolean
}

/** The row of a curated list. Grey ones are hidden from shoppers. */
export const TAListsItem = ({
  list: { name, image, isActive },
  isDragged,
  isOpening,
  onPress,
  isChosen,
}: Props) => (
  <SearchableDropdownItem
    name={name}
    withImage={Boolean(image)}
    image={image}
    isActive={isDragged}
    isOpening={isOpening}
    selectionMode={isChosen !== undefined}
    chosen={isChosen}
    disabledCheckIconColor={Colors.underReview}
    onPress={onPress}
    containerStyles={isActive === false && styles.inactive}
  />
)

const styles = StyleSheet.create({
  inactive: { backgroundColor: Colors.disabled },
})
