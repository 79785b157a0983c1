import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { approvalLooks } from '#/app/approval'
import { finalVerdicts, type TovinStatusReview } from '#/app/statuses'
import { Fonts } from '#/app/theme'
import { Image } from './Image'
import { MultiSelectDropdown } from './MultiSelectDropdown'

interface Props {
  selected: TovinStatusReview[]
  onChange: (statuses: TovinStatusReview[]) => void
  style?: StyleProp<ViewStyle>
}

/** Narrows a search to products of some statuses. */
export const StatusFilter = ({ selected, onChange, style }: Props) => (
  <MultiSelectDropdown
    data={options}
    selected={selected}
    onChange={onChange}
    placeholder="Select status"
    containerStyles={style}
  />
)

const size = 16 * Fonts.fontScale
const styles = StyleSheet.create({ badge: { width: size, height: size } })

const options = finalVerdicts.map(value => ({
  label: approvalLooks[value].name,
  value,
  icon: <Image source={approvalLooks[value].badge} contentFit="contain" style={styles.badge} />,
}))
