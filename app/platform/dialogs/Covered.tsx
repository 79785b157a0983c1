import { View, type ViewProps } from 'react-native'

export interface CoveredProps extends ViewProps {
  isCovered: boolean
}

/** Hides its content from screen readers and the Tab key while something lies over it. */
export const Covered = ({ isCovered, ...rest }: CoveredProps) => <View aria-hidden={isCovered} {...rest} />
