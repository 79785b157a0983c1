import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Fonts } from '#/app/theme'
import { Text } from '#/ui/Text'
import { OfferDialog } from './OfferDialog'
import { type IngredientRecognition, isFound, takeText } from './recognition'
import { openField } from './textDialog'

interface Props {
  /** The dialog is open while there is an answer. */
  answer?: IngredientRecognition
  /** Takes the texts over, before the dialog closes. */
  onTake: (answer: IngredientRecognition) => void
  onClose: () => void
}

/** Shows what was read from a photo before it goes into the form. */
export function ScannedIngredients({ answer, onTake, onClose }: Props) {
  // Keeps showing the texts while the dialog closes.
  const [shown, setShown] = useState(answer)
  if (answer && answer !== shown) setShown(answer)

  const take = (texts: IngredientRecognition) => {
    onTake(texts)
    openField.set(undefined)
    onClose()
  }
  const text = shown && takeText(shown)

  return (
    <OfferDialog
      isVisible={answer !== undefined}
      title="Scanned ingredients"
      take={text ? { text, onPress: () => take(shown) } : undefined}
      onClose={onClose}
    >
      {shown && <Texts {...shown} />}
    </OfferDialog>
  )
}

const Texts = (texts: IngredientRecognition) => (
  <>
    {texts.ingredients !== '' && isFound('ingredients', texts.ingredients) && (
      <Text style={styles.text}>{texts.ingredients}</Text>
    )}
    <Section title="Active Ingredients:" text={texts.activeIngredients} />
    <Section title="Inactive Ingredients:" text={texts.inactiveIngredients} />
    <Section title="Contains:" text={texts.containsClause} />
  </>
)

const Section = ({ title, text }: { title: string; text: string }) =>
  text !== '' && (
    <View>
      <Text role="heading" style={[styles.text, styles.title]}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  )

const styles = StyleSheet.create({
  text: { lineHeight: 22 },
  title: { fontWeight: Fonts.weight.semiBold },
})
