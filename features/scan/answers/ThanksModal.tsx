import { StyleSheet, View } from 'react-native'
import { WINDOW_WIDTH } from '#/app/constants'
import { Colors, Fonts } from '#/app/theme'
import { WINDOW_HEIGHT } from '#/features/scan/scanner/layout'
import { Button } from '#/ui/Button'
import { Image } from '#/ui/Image'
import { Text } from '#/ui/Text'
import { AnswerSheet, Avatar, Heading } from './AnswerSheet'

const SNAP_POINTS = [Math.max(0.68 * WINDOW_HEIGHT, 580)]

interface Props {
  isThanksModalVisible: boolean
  handleCloseThanksModal: () => void
  imagePackageUrl?: string
  imageIngredientUrl?: string
}

/** Thanks for photos that have just been sent, and shows them. */
export const ThanksModal = ({
  isThanksModalVisible,
  handleCloseThanksModal,
  imagePackageUrl,
  imageIngredientUrl,
}: Props) => (
  <AnswerSheet
    isVisible={isThanksModalVisible}
    snapPoints={SNAP_POINTS}
    onClose={handleCloseThanksModal}
    accessibilityLabel="Thank You!"
  >
    <View style={styles.avatar}>
      <Avatar />
    </View>
    <Heading text="Thank You!" />
    <Text style={styles.text}>{"Your photos have been submitted!\nTovin's on it!"}</Text>
    {!!imagePackageUrl && !!imageIngredientUrl && (
      <View style={styles.photos}>
        <Photo address={imagePackageUrl} name="Package" />
        <Photo address={imageIngredientUrl} name="Ingredients" />
      </View>
    )}
    <View style={styles.foot}>
      <Button onPress={handleCloseThanksModal} textStyle={styles.buttonText}>
        Continue scanning
      </Button>
    </View>
  </AnswerSheet>
)

const Photo = ({ address, name }: { address: string; name: string }) => (
  <Image
    source={{ uri: address }}
    contentFit="contain"
    accessibilityLabel={`${name} photo`}
    style={styles.photo}
  />
)

const photoSide = (WINDOW_WIDTH - 60) / 2

const styles = StyleSheet.create({
  avatar: { marginTop: 40 },
  text: { marginVertical: 12, color: Colors.textGreen, lineHeight: 24, textAlign: 'center' },
  photos: {
    width: WINDOW_WIDTH,
    height: WINDOW_WIDTH / 2,
    marginTop: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
  },
  photo: { width: photoSide, height: photoSide },
  foot: { width: '100%', paddingTop: 24, paddingHorizontal: 24 },
  buttonText: { fontSize: Fonts.size.base, fontWeight: Fonts.weight.semiBold },
})
