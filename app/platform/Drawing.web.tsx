import * as ReactNative from 'react-native'
import type { Path as NativePath, SvgProps } from 'react-native-svg'

export type { PathProps, SvgProps } from 'react-native-svg'

// React Native Web makes elements of any kind take the styles of views. The types know only phones.
const { unstable_createElement: createElement } = ReactNative as unknown as {
  unstable_createElement: (name: string, props: object) => React.JSX.Element
}

/** Browsers draw vectors themselves, which saves time at the start. */
export const Svg = (props: SvgProps) => createElement('svg', props)
export const Path = 'path' as unknown as typeof NativePath
