import { View, type ViewProps } from 'react-native'

export interface CoveredProps extends ViewProps {
  isCovered: boolean
}

/**
 * Hides its content from screen readers and the Tab key while something lies over it. Phones would otherwise make a view
 * for it only while it is covered, and move all that is inside.
 */
export const Covered = ({ isCovered, ...rest }: CoveredProps) => (
  <View collapsable={false} aria-hidden={isCovered} {...rest} />
)
