import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { usePickPhoto } from '#/staff/kit/editor/coverForm'
import { Image } from '#/ui/Image'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

interface Props {
  /** Address of the picture, if there is one. */
  value?: string
  /** What it is: "Logo" asks to add or to change the logo. */
  name: string
  /** Whether it is the wide background of a card, not a round logo. */
  isWide?: boolean
  /** Longest side that is sent, in pixels. */
  size?: number
  /** Takes the address on the device, and the name of the file. */
  onChange: (value: string, fileName: string) => void
}

/** The picture of a record, which a press replaces by one of the photo library. */
export function PictureField({ value, name, isWide = false, size = isWide ? 900 : 300, onChange }: Props) {
  const pickPhoto = usePickPhoto()
  const shape = isWide ? styles.ground : styles.logo

  const pick = () => pickPhoto(({ uri, fileName }) => onChange(uri, fileName), size)

  return (
    <View style={styles.block}>
      <Touchable activeOpacity={0.3} onPress={pick} style={styles.button}>
        {value ? (
          <Image source={{ uri: value }} contentFit="cover" style={shape} />
        ) : (
          <View style={[shape, styles.none]} />
        )}
        <Text style={styles.caption}>{`${value ? 'Change' : 'Add'} ${name}`}</Text>
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingVertical: 20, paddingHorizontal: 26 },
  button: { maxWidth: '100%', alignItems: 'center', gap: 12 },
  logo: { width: 131, height: 131, borderRadius: 66 },
  ground: { width: 306, maxWidth: '100%', aspectRatio: 306 / 191, borderRadius: 12 },
  none: { backgroundColor: Colors.accentLight },
  caption: { fontWeight: Fonts.weight.semiBold, color: Colors.accent },
})
