import type { StyleProp, ViewStyle } from 'react-native'

interface Props {
  isSellable?: boolean
  sellableLink?: string
  isAmazonSellable?: boolean
  amazonSellableLink?: string
  /** Takes the place of opening the link outside the app. */
  handleClick?: () => void
  style?: StyleProp<ViewStyle>
}

export const BuyNowButtons = (_props: Props) => null

interface ShopProps {
  isSellable?: boolean
  link?: string
  customLabel?: string
  handleClick?: () => void
}

export const ShopNowButton = (_props: ShopProps) => null
