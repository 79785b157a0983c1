import { StyleSheet } from 'react-native'
import { Fonts } from '#/app/theme'
import { Button } from '#/ui/Button'
import { Image } from '#/ui/Image'
import { Text } from '#/ui/Text'
import { Title } from '#/ui/Title'
import { AnswerDialog } from './AnswerDialog'

interface Props {
  isVisible: boolean
  onClose: () => void
}

/** Tells that photos of a product have been sent already. */
export const ProductRequestUnderReviewModal = ({ isVisible, onClose }: Props) => (
  <AnswerDialog isVisible={isVisible} title="Hold Tight" contentStyle={styles.content}>
    <Image
      source={require('#/app/Images/tovin-review-icon.png')}
      contentFit="contain"
      style={styles.picture}
    />
    <Title role="heading" style={styles.title}>
      Hold Tight
    </Title>
    <Text numberOfLines={4} style={styles.text}>
      Tovin is currently reviewing this product!
    </Text>
    <Button onPress={onClose} btnStyle={styles.button} textStyle={styles.buttonText}>
      Ok
    </Button>
  </AnswerDialog>
)

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  picture: { width: 78, height: 93, marginTop: 42, marginBottom: 25 },
  title: {
    marginBottom: 16,
    fontSize: Fonts.size.h4,
    lineHeight: 31,
    fontWeight: Fonts.weight.semiBold,
    textAlign: 'center',
  },
  text: {
    marginBottom: 16,
    marginHorizontal: 52 / Fonts.fontScale,
    fontSize: Fonts.size.input,
    lineHeight: 25,
    textAlign: 'center',
  },
  button: { width: 113, marginBottom: 40 },
  buttonText: { fontSize: Fonts.size.base, lineHeight: 22, fontWeight: Fonts.weight.semiBold },
})
