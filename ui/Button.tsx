import {
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { TovinStatusReview } from '#/app/statuses'
import { Colors, Fonts } from '#/app/theme'
import { Image } from './Image'
import { Text } from './Text'
import { Touchable, type TouchableProps } from './Touchable'

interface Props extends TouchableProps {
  children?: string
  /** A product's approval status, which gives the button its fill. */
  status?: string
  outline?: boolean
  /** Looks like a text link. */
  link?: boolean
  /** The button's own look overrides it: for margins and the like. */
  style?: StyleProp<ViewStyle>
  /** Overrides the button's own look. */
  btnStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  loading?: boolean
  loadingText?: string
  image?: ImageSourcePropType
}

const labelFilledStatuses: string[] = [TovinStatusReview.notDudovAdizivad, TovinStatusReview.underReview]

export function Button({
  children,
  status = TovinStatusReview.isApproved,
  outline = false,
  link = false,
  style,
  btnStyle,
  textStyle,
  disabled,
  loading = false,
  loadingText = '... Waiting',
  image,
  ...rest
}: Props) {
  const isUnavailable = loading || disabled
  const fill = { backgroundColor: Colors.getApprovalColor(status) ?? Colors.accent }

  return (
    <Touchable
      aria-busy={loading}
      {...rest}
      disabled={isUnavailable}
      style={[
        style,
        styles.button,
        fill,
        outline && styles.outline,
        link && styles.link,
        isUnavailable && styles.unavailable,
        btnStyle,
      ]}
    >
      {image && <Image source={image} contentFit="contain" style={styles.image} />}
      <Text
        style={[
          styles.label,
          labelFilledStatuses.includes(status) && fill,
          link && styles.linkLabel,
          textStyle,
        ]}
      >
        {loading ? loadingText : children}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 12,
    paddingHorizontal: 25,
    borderRadius: 29,
  },
  outline: { backgroundColor: Colors.white, borderWidth: 1, borderColor: Colors.buttonBorderColor },
  link: { backgroundColor: Colors.transparent, paddingVertical: 0 },
  unavailable: { opacity: 0.3 },
  image: { width: 18, height: 18 },
  label: {
    flexShrink: 1,
    marginLeft: 5,
    color: Colors.white,
    fontSize: Fonts.size.input,
    lineHeight: 25,
    fontWeight: Fonts.weight.bold,
    letterSpacing: -0.02,
    textAlign: 'center',
  },
  linkLabel: {
    backgroundColor: Colors.transparent,
    color: Colors.accent,
    fontWeight: Fonts.weight.semiBold,
    lineHeight: 22,
  },
})
