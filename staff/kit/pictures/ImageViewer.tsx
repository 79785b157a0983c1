import { Platform, StyleSheet, View } from 'react-native'
import type { Id } from '#/app/ids'
import { Colors, Fonts } from '#/app/theme'
import type { PhotoChoice } from '#/staff/kit/editor/productDraft'
import { AIRecognition } from '#/staff/kit/ingredients/AIRecognition'
import type { IngredientRecognition } from '#/staff/kit/ingredients/recognition'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { DeletePhoto } from './DeletePhoto'
import { ImageRotator } from './ImageRotator'
import { NoPhoto } from './NoPhoto'
import { PhotoPager } from './PhotoPager'

interface Props {
  title: string
  choice: PhotoChoice
  onChange: (choice: PhotoChoice) => void
  /** With it, a button reads the ingredient texts on the photo on screen. */
  onRecognised?: (answer: IngredientRecognition) => void
  /** Whether all photos can be taken away at once. */
  isRemovable?: boolean
  onTitlePress?: () => void
}

/** The photos that are offered for one of a product's two. A tap chooses one. */
export function ImageViewer({ title, choice, onChange, onRecognised, isRemovable, onTitlePress }: Props) {
  const { images, selectedId } = choice
  const replace = (id: Id, url: string) =>
    onChange({ ...choice, images: images.map(image => (image.id === id ? { id, url } : image)) })

  const pages = images.map(({ id, url }, index) => ({
    id,
    photo: url,
    choice: {
      name: `${title} ${index + 1}`,
      isChosen: id === selectedId,
      onPress: () => onChange({ images, selectedId: id === selectedId ? undefined : id }),
    },
    buttons: url !== '' && (
      <>
        {onRecognised && <AIRecognition photo={url} onRecognised={onRecognised} />}
        <ImageRotator image={url} setImage={cut => replace(id, cut)} />
        {isRemovable && (
          <DeletePhoto name={`Delete all of ${title}`} onPress={() => onChange({ ...choice, images: [] })} />
        )}
      </>
    ),
  }))

  return (
    <View style={styles.container}>
      {images.length > 0 ? (
        <PhotoPager
          // Other photos start at the first page.
          key={images.map(({ url }) => url).join()}
          pages={pages}
          hasCounter
          // A mouse cannot swipe.
          hasArrows={Platform.OS === 'web' && images.length > 1}
        />
      ) : (
        <NoPhoto />
      )}
      <Touchable disabled={!onTitlePress} onPress={onTitlePress} style={styles.row}>
        <Text style={styles.title}>{title}</Text>
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { backgroundColor: Colors.white },
  row: { paddingVertical: 12, paddingHorizontal: 26 },
  title: { fontSize: Fonts.size.medium, lineHeight: 19, fontWeight: Fonts.weight.semiBold },
})
