export { Path, type PathProps, Svg, type SvgProps } from 'react-native-svg'
