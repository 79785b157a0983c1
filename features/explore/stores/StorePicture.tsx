import type { ImageStyle } from 'expo-image'
import type { StyleProp } from 'react-native'
import { Image } from '#/ui/Image'

interface Props {
  image?: string
  style?: StyleProp<ImageStyle>
}

export const StorePicture = ({ image, style }: Props) => (
  <Image
    source={image ? { uri: image } : require('#/app/Images/product-placeholder.png')}
    contentFit="contain"
    style={style}
  />
)
