import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Colors, Fonts } from '#/app/theme'
import { Button } from '#/ui/Button'
import { Image } from '#/ui/Image'
import { Title } from '#/ui/Title'
import { Touchable } from '#/ui/Touchable'
import { AnswerDialog } from './AnswerDialog'

interface Props {
  isVisible: boolean
  title: string
  text: string
  /** Text of the button. */
  action: string
  onAction: () => void
  /** Shows a cross. */
  onClose?: () => void
}

/** Explains why no photos can be sent from where the phone is. */
export function LocationDialog({ isVisible, title, text, action, onAction, onClose }: Props) {
  const { top } = useSafeAreaInsets()
  return (
    <AnswerDialog
      isVisible={isVisible}
      title={title}
      style={[styles.area, { paddingTop: top + SPACE_ABOVE }]}
      contentStyle={styles.content}
    >
      <Image
        source={require('#/app/Images/no_geolocation.png')}
        contentFit="contain"
        style={styles.picture}
      />
      <Title role="heading" style={styles.title}>
        {title}
      </Title>
      <Title style={styles.text}>{text}</Title>
      <Button link onPress={onAction} btnStyle={styles.action} textStyle={styles.actionText}>
        {action}
      </Button>
      {onClose && (
        <Touchable aria-label="Close" onPress={onClose} style={styles.close}>
          <Image source={require('#/app/Images/close.png')} contentFit="contain" style={styles.cross} />
        </Touchable>
      )}
    </AnswerDialog>
  )
}

const SPACE_ABOVE = 45

const styles = StyleSheet.create({
  area: { justifyContent: 'flex-start' },
  content: { paddingTop: 35, paddingBottom: 24, paddingHorizontal: 33 },
  picture: { alignSelf: 'center', width: 105, height: 105, marginTop: 20 },
  title: {
    marginTop: 60,
    marginBottom: 19,
    color: Colors.textPrimary,
    lineHeight: 30,
    fontWeight: Fonts.weight.semiBold,
    textAlign: 'center',
  },
  text: { color: Colors.textPrimary, fontSize: Fonts.size.input, lineHeight: 25, textAlign: 'center' },
  /** Keeps the text in line with the card's padding, in the middle of its touch area. */
  action: {
    alignSelf: 'flex-end',
    width: 'auto',
    marginTop: 32,
    marginBottom: -8,
    marginRight: -12,
    paddingVertical: 8,
    paddingHorizontal: 12,
  },
  actionText: { marginLeft: 0, fontSize: Fonts.size.h4, lineHeight: 28 },
  /** Keeps the cross 30 from both edges, in the middle of its touch area. */
  close: {
    position: 'absolute',
    top: 15.5,
    left: 15.5,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: 21, height: 21 },
})
