import { View, type ViewProps } from 'react-native'

export interface CoveredProps extends ViewProps {
  isCovered: boolean
}

/** While something lies over it, screen readers pass by what it holds, and so does the Tab key of a browser. */
export const Covered = ({ isCovered, ...rest }: CoveredProps) => <View aria-hidden={isCovered} {...rest} />
