import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Colors } from '#/app/theme'
import { FormIsOpen } from '#/staff/kit/editor/formIsOpen'
import { type PhotoChoice, useProductDraft } from '#/staff/kit/editor/productDraft'
import { EXISTING_IMAGE } from '#/staff/kit/photos'
import { ApproveReject } from '#/staff/kit/pictures/ApproveReject'
import { ImageViewer } from '#/staff/kit/pictures/ImageViewer'
import { ReviewImages } from '#/staff/kit/pictures/ReviewImages'
import { Text } from '#/ui/Text'

const photo = (name: string) => `https://pictures.example/${name}.png`

const ProductPhotos = () => {
  const { draft, change } = useProductDraft({
    id: 1,
    largeImage: photo('package'),
    ingredientImage: photo('label'),
  })
  return (
    <ScrollView style={styles.screen}>
      <ReviewImages
        product={{}}
        draft={draft}
        change={change}
        deletable={{ largeImage: true, ingredientImage: true }}
      />
    </ScrollView>
  )
}

const OfferedPhotos = () => {
  const [choice, setChoice] = useState<PhotoChoice>({
    images: [
      { id: 1, url: photo('package') },
      { id: 2, url: photo('label') },
      { id: 3, url: '' },
      { id: 4, url: photo('missing') },
      { id: EXISTING_IMAGE, url: photo('wide') },
    ],
  })
  const [isLoading, setIsLoading] = useState(false)
  return (
    <View style={styles.screen}>
      <ScrollView>
        <ImageViewer title="Primary Photo" choice={choice} onChange={setChoice} isRemovable />
        <Text testID="choice">{`Chosen: ${choice.selectedId ?? 'none'}`}</Text>
      </ScrollView>
      <FormIsOpen value={!isLoading}>
        <ApproveReject reject={() => setIsLoading(true)} approve={() => setIsLoading(true)} />
      </FormIsOpen>
    </View>
  )
}

const SmallBar = () => (
  <View style={styles.screen}>
    <ApproveReject reject={() => {}} approve={() => {}}>
      <Text>12 photos</Text>
    </ApproveReject>
  </View>
)

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 47, backgroundColor: Colors.white },
})

export const photos = {
  'Photos of a product': ProductPhotos,
  'Offered photos': OfferedPhotos,
  'Decision with icons': SmallBar,
}
