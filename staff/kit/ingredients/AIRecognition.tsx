import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { showAlert } from '#/app/platform/alert'
import { Colors } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { makeIcon } from '#/ui/icons/makeIcon'
import { Loader } from '#/ui/Loader'
import { getDefaultShadow } from '#/ui/shadow'
import { Touchable } from '#/ui/Touchable'
import { useOnePress } from '#/ui/useOnePress'
import { useIsMounted } from '../useIsMounted'
import { type IngredientRecognition, recognizeIngredients } from './recognition'

interface Props {
  /** Address of the photo. Without one there is no button. */
  photo: string
  onRecognised: (answer: IngredientRecognition) => void
}

/** The button over a photo that has its ingredients read. */
export const AIRecognition = (props: Props) =>
  // Each photo has a button of its own: what was read from the one before is dropped.
  props.photo ? <RecognitionButton key={props.photo} {...props} /> : null

function RecognitionButton({ photo, onRecognised }: Props) {
  const once = useOnePress()
  const isMounted = useIsMounted()
  const [isBusy, setIsBusy] = useState(false)

  const read = once(async () => {
    setIsBusy(true)
    const answer = await recognizeIngredients(photo).catch(() => undefined)
    if (!isMounted()) return
    setIsBusy(false)
    if (answer) onRecognised(answer)
    else showAlert('Something went wrong', 'Please, try again.')
  })

  return (
    <Touchable
      aria-label="Scan ingredients"
      aria-busy={isBusy}
      disabled={isBusy}
      hitSlop={HIT_SLOP_ALL_DIRECTIONS}
      onPress={read}
      style={styles.button}
    >
      {isBusy ? <Loader size="small" /> : <ScanTextIcon />}
    </Touchable>
  )
}

/** Lines of text in a viewfinder. */
const ScanTextIcon = makeIcon({
  width: 20,
  height: 20,
  viewBox: '0 0 24 24',
  color: 'title',
  lines: [
    'M3 8V5A2 2 0 0 1 5 3H8M16 3H19A2 2 0 0 1 21 5V8M21 16V19A2 2 0 0 1 19 21H16M8 21H5A2 2 0 0 1 3 19V16',
    'M7.5 9H16.5M7.5 12.5H16.5M7.5 16H13',
  ],
  lineWidth: 1.8,
})

const styles = StyleSheet.create({
  /** Left of the button that cuts the photo. */
  button: {
    position: 'absolute',
    top: 10,
    right: 60,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: Colors.white,
    ...getDefaultShadow(),
  },
})
