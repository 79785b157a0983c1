import { type ReactNode, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Colors, Fonts, Metrics } from '#/app/theme'
import { FormIsOpen } from '#/staff/kit/editor/formIsOpen'
import { Button } from '#/ui/Button'
import { getDefaultShadow } from '#/ui/shadow'

interface Props {
  reject: () => void
  approve: () => void
  /** Stands between the buttons, which then show only their icons. */
  children?: ReactNode
}

/** The bar at the foot of a screen that ends with a decision. It lies over the end of what scrolls, and rests while that is covered. */
export function ApproveReject({ reject, approve, children }: Props) {
  const { bottom } = useSafeAreaInsets()
  const isLocked = !useContext(FormIsOpen)
  const hasIconsOnly = Boolean(children)
  const buttonStyle = hasIconsOnly ? styles.icon : styles.wide
  const textStyle = hasIconsOnly ? styles.hidden : styles.label

  return (
    <View
      pointerEvents="box-none"
      style={[
        styles.bar,
        hasIconsOnly ? [styles.ground, { paddingBottom: bottom + 8 }] : { bottom: bottom + 24 },
      ]}
    >
      <Button
        outline
        disabled={isLocked}
        image={require('#/app/Images/CustomersPhotos/trash-black.png')}
        aria-label="Delete"
        onPress={reject}
        btnStyle={buttonStyle}
        textStyle={[textStyle, styles.quiet]}
      >
        Delete
      </Button>
      {children}
      <Button
        disabled={isLocked}
        image={require('#/app/Images/CustomersPhotos/check-circle-white.png')}
        aria-label="Approve"
        onPress={approve}
        btnStyle={buttonStyle}
        textStyle={textStyle}
      >
        Approve
      </Button>
    </View>
  )
}

/** Space at the end of a form, so that the bar never covers the last field. */
export const RoomForApproveReject = () => <View style={styles.room} />

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    rowGap: 8,
  },
  ground: {
    flexWrap: 'nowrap',
    justifyContent: 'space-between',
    paddingTop: 8,
    paddingHorizontal: 15,
    backgroundColor: Colors.white,
    ...getDefaultShadow(false),
  },
  wide: { width: Metrics.screenWidth / 2 - 40, paddingHorizontal: 12 },
  icon: { width: 'auto', height: 44 },
  label: { fontSize: Fonts.size.base, lineHeight: 22, fontWeight: Fonts.weight.semiBold },
  hidden: { display: 'none' },
  quiet: { color: Colors.textButtonColor },
  room: { height: 95 * Fonts.fontScale },
})
