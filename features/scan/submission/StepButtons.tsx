import { StyleSheet, View } from 'react-native'
import { Colors } from '#/app/theme'
import type { SubmissionRoutes } from '#/features/scan/routes'
import { Button } from '#/ui/Button'
import { Touchable } from '#/ui/Touchable'
import { ShutterIcon } from './ShutterIcon'
import type { PhotoSteps } from './usePhotoSteps'
import { useSendPhotos } from './useSendPhotos'

interface Props {
  params: SubmissionRoutes['SubmitPhoto']
  steps: PhotoSteps
}

/** The buttons for taking or picking a photo and, after that, for going back and on. */
export function StepButtons({ params, steps }: Props) {
  const { isSending, handleSubmit } = useSendPhotos(params, steps)
  const { shows, step, category, isFromLibrary } = steps
  // A product that can be reported is in the catalogue, with its category.
  const lastStep = params.hasCategory || params.issues ? 3 : 4

  if (shows === 'camera')
    return (
      <View style={styles.camera}>
        <Touchable aria-label="Take photo" onPress={steps.takePhoto} style={styles.shutter}>
          <ShutterIcon />
        </Touchable>
        <Button link onPress={steps.pickPhoto}>
          Upload photo from library
        </Button>
      </View>
    )

  return (
    <View style={styles.row}>
      <Button
        outline
        disabled={isSending && step === 3}
        onPress={steps.retake}
        btnStyle={styles.half}
        textStyle={styles.outlined}
      >
        {shows === 'photo' && !isFromLibrary ? 'Retake' : 'Back'}
      </Button>
      {step < lastStep ? (
        <Button disabled={isSending && step === 3} onPress={steps.goOn} btnStyle={styles.half}>
          Next
        </Button>
      ) : (
        <Button
          loading={isSending}
          disabled={step === 4 && !category?.name}
          onPress={handleSubmit}
          btnStyle={styles.half}
        >
          Submit
        </Button>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  // Leaves the place of "Next" empty, so that a second press on it does not open the library.
  camera: { flexGrow: 1, alignItems: 'center', gap: 8, paddingTop: 8, paddingBottom: 84 },
  shutter: { marginVertical: 'auto' },
  row: { marginTop: 'auto', flexDirection: 'row', gap: 16, padding: 24 },
  half: { flex: 1, paddingHorizontal: 8 },
  outlined: { color: Colors.textButtonColor },
})
