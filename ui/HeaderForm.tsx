import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Colors, Fonts } from '#/app/theme'
import { HeaderTitle } from './HeaderTitle'
import { Image } from './Image'
import { InternetConnectionModal } from './InternetConnectionModal'
import { Text } from './Text'
import { Touchable } from './Touchable'

/** Height of the bar. Screens leave as much free room at the end of their scrolling content. */
export const heightOfHeaderForm = 57

interface Props {
  navigation?: { goBack(): void }
  /** Called instead of going back. */
  onCancel?: () => void
  isBackIcon?: boolean
  isCrossCloseIcon?: boolean
  leftActionName?: string
  onMiddleLinkAction?: () => void
  middleActionName?: string
  middleActionIcon?: ReactNode
  middleActionButtonStyle?: StyleProp<TextStyle>
  title?: string
  onAfterTitleAction?: () => void
  afterTitleActionName?: string
  afterTitleActionIcon?: ReactNode
  onSubmit?: () => void
  rightActionName?: string
  rightActionIcon?: ReactNode
  rightButtonTextStyle?: StyleProp<TextStyle>
  showRightAction?: boolean
  /** Replaces the whole right control. */
  rightAction?: ReactNode
  additionalButton?: ReactNode
  disabled?: boolean
  isLoading?: boolean
  isSafeArea?: boolean
}

/** The bar of a form: cancel, title, submit. */
export function HeaderForm({
  navigation,
  onCancel,
  isBackIcon,
  isCrossCloseIcon,
  leftActionName = 'Cancel',
  onMiddleLinkAction,
  middleActionName = 'Skip',
  middleActionIcon,
  middleActionButtonStyle,
  title,
  onAfterTitleAction,
  afterTitleActionName = '',
  afterTitleActionIcon,
  onSubmit,
  rightActionName = 'Submit',
  rightActionIcon,
  rightButtonTextStyle,
  showRightAction = true,
  rightAction,
  additionalButton,
  disabled,
  isLoading,
  isSafeArea = true,
}: Props) {
  const { top } = useSafeAreaInsets()

  return (
    <>
      <View style={[styles.bar, isSafeArea && { marginTop: top }]}>
        <Touchable
          aria-label={isBackIcon ? 'Go back' : isCrossCloseIcon ? 'Close' : leftActionName}
          activeOpacity={0.3}
          onPress={() => (onCancel ? onCancel() : navigation?.goBack())}
          style={[styles.action, isBackIcon && styles.atEdge]}
        >
          {isBackIcon ? (
            <Image source={require('#/app/Images/arrow-back.png')} contentFit="contain" style={styles.back} />
          ) : isCrossCloseIcon ? (
            <Image
              source={require('#/app/Images/Scan/close.png')}
              contentFit="contain"
              style={styles.cross}
            />
          ) : (
            <BarText style={styles.plainAction}>{leftActionName}</BarText>
          )}
        </Touchable>
        {onMiddleLinkAction && (
          <BarAction
            name={middleActionName}
            icon={middleActionIcon}
            textStyle={[styles.plainAction, middleActionButtonStyle]}
            disabled={isLoading}
            onPress={onMiddleLinkAction}
          />
        )}
        <HeaderTitle numberOfLines={1} style={styles.title}>
          {title}
        </HeaderTitle>
        {onAfterTitleAction && (
          <BarAction
            name={afterTitleActionName}
            icon={afterTitleActionIcon}
            textStyle={[styles.plainAction, middleActionButtonStyle]}
            disabled={isLoading}
            onPress={onAfterTitleAction}
          />
        )}
        <View style={styles.right}>
          {rightAction ? (
            <View style={styles.action}>{rightAction}</View>
          ) : (
            <BarAction
              name={rightActionName}
              icon={rightActionIcon}
              textStyle={[styles.submit, rightButtonTextStyle]}
              disabled={disabled || isLoading}
              onPress={showRightAction ? onSubmit : undefined}
            />
          )}
          {additionalButton}
        </View>
      </View>
      <InternetConnectionModal />
    </>
  )
}

interface BarActionProps {
  name: string
  icon?: ReactNode
  textStyle: StyleProp<TextStyle>
  disabled?: boolean
  onPress?: () => void
}

/** Without `onPress` it is hidden but keeps its place, so that the title stays in the middle. */
function BarAction({ name, icon, textStyle, disabled, onPress }: BarActionProps) {
  return (
    <Touchable
      aria-label={name}
      aria-hidden={!onPress}
      disabled={disabled || !onPress}
      onPress={onPress}
      style={styles.action}
    >
      <View style={!onPress ? styles.hidden : disabled && styles.dimmed}>
        {icon ?? <BarText style={textStyle}>{name}</BarText>}
      </View>
    </Touchable>
  )
}

/** The texts of the bar share one line of fixed height, so they do not grow with the phone's text size. */
const BarText = ({ style, children }: { style: StyleProp<TextStyle>; children: string }) => (
  <Text numberOfLines={1} maxFontSizeMultiplier={1} style={style}>
    {children}
  </Text>
)

/** How far an action takes touches beyond its text or icon. Neighbours are at least twice as far apart. */
const ROOM = 6

const styles = StyleSheet.create({
  bar: {
    height: heightOfHeaderForm,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16 - ROOM,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderColor,
    backgroundColor: Colors.white,
  },
  action: { height: '100%', justifyContent: 'center', paddingHorizontal: ROOM },
  atEdge: { marginLeft: ROOM - 16, paddingLeft: 0 },
  back: { width: 30, height: 30 },
  cross: { width: 16, height: 16 },
  plainAction: { color: Colors.underReview, fontSize: Fonts.size.input },
  title: {
    flexShrink: 1,
    marginHorizontal: 5,
    color: Colors.title,
    fontSize: Fonts.size.h2,
    fontWeight: Fonts.weight.semiBold,
  },
  right: { height: '100%', flexDirection: 'row', alignItems: 'center' },
  submit: { minWidth: 60 - 2 * ROOM, color: Colors.accent, fontSize: Fonts.size.input, textAlign: 'right' },
  dimmed: { opacity: 0.5 },
  hidden: { opacity: 0 },
})
