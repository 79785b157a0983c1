// @ts-expect-error The types know phones only. Imported by name: all of the toolkit would run at each start.
import { unstable_createElement as createElement } from 'react-native'
import type { Path as NativePath, SvgProps } from 'react-native-svg'

export type { PathProps, SvgProps } from 'react-native-svg'

/** Browsers draw vectors themselves, which saves time at the start. React Native Web gives them the styles of views. */
export const Svg = (props: SvgProps) => createElement('svg', props)
export const Path = 'path' as unknown as typeof NativePath
