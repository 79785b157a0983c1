import { StyleSheet } from 'react-native'
import { SwitchComponent } from '#/ui/SwitchComponent'

interface Props {
  isSwapImages: boolean
  onChange: (isSwapImages: boolean) => void
}

/** The switch that gives each of the two photos the other's place. It floats over them. */
export const ImageSwap = ({ isSwapImages, onChange }: Props) => (
  <SwitchComponent
    label="Swap"
    value={isSwapImages}
    onChange={onChange}
    withNegative={false}
    containerStyle={styles.place}
  />
)

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 10,
    left: 15,
    gap: 8,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 20,
  },
})
