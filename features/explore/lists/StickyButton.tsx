import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { openWebLink } from '#/app/platform/links'
import { Colors, Fonts } from '#/app/theme'
import { Touchable } from '#/ui/Touchable'

interface Props {
  children: ReactNode
  /** Opens outside the app, after `handleClick`. */
  link?: string
  handleClick?: () => void
  containerStyle?: StyleProp<ViewStyle>
  buttonStyle?: StyleProp<ViewStyle>
}

/** A button at the foot of a screen. */
export function StickyButton({ children, link, handleClick, containerStyle, buttonStyle }: Props) {
  const press = () => {
    try {
      handleClick?.()
    } catch {
      // What goes along with the press must not keep people from where the link leads.
    }
    openWebLink(link)
  }

  return (
    <View style={[styles.bar, containerStyle]}>
      <Touchable role={link ? 'link' : 'button'} onPress={press} style={[styles.button, buttonStyle]}>
        {children}
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    paddingTop: 12,
    paddingBottom: 20,
    paddingHorizontal: 24,
    pointerEvents: 'box-none',
  },
  button: {
    minHeight: 30 + 20 * Fonts.fontScale,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 24,
    borderRadius: 50,
    backgroundColor: Colors.everpine,
  },
})
