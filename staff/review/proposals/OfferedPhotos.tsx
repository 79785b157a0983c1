import { View } from 'react-native'
import type { IngredientRecognition } from '#/staff/kit/ingredients/recognition'
import { EXTERNAL_IMAGE, getImagesWithExistingOnes } from '#/staff/kit/photos'
import { ImageSwap } from '#/staff/kit/pictures/ImageSwap'
import { ImageViewer } from '#/staff/kit/pictures/ImageViewer'
import type { ProductDraft } from '#/staff/kit/productDraft'
import { pickImage } from '#/ui/pickImage'
import { useOnePress } from '#/ui/useOnePress'

interface Props {
  draft: ProductDraft
  change: (changes: Partial<ProductDraft>) => void
  /** Whether staff can add photos of their own. */
  canAdd?: boolean
  onRecognised: (answer: IngredientRecognition) => void
}

type PhotoName = 'largeImage' | 'ingredientImage'

/** The photo on which the ingredients stand: the one that was chosen, or that the product has. */
export const photoOfIngredients = (draft: ProductDraft) => {
  const name: PhotoName = draft.isSwapImages ? 'largeImage' : 'ingredientImage'
  const { images = [], selectedId } = draft.offered?.[name] ?? {}
  const chosen = images.find(({ id }) => id === selectedId)
  return { name, photo: chosen?.url || draft[name] }
}

/** The photos that shoppers have sent of a product, to choose its two from. */
export function OfferedPhotos({ draft, change, canAdd = false, onRecognised }: Props) {
  const once = useOnePress()
  const { offered, isSwapImages } = draft
  if (!offered) return null

  const viewerOf = (name: PhotoName, title: string) => {
    const choice = offered[name]
    const { images } = choice
    const add = once(async () => {
      const picked = await pickImage()
      if (!picked) return
      const id = `${EXTERNAL_IMAGE}_${images.length}`
      const all = getImagesWithExistingOnes(images, picked.uri, id)
      change({ [name]: picked.uri, offered: { ...offered, [name]: { ...choice, images: all } } })
    })
    return (
      <ImageViewer
        title={canAdd ? `Add ${title}` : title}
        choice={choice}
        onChange={changed => change({ offered: { ...offered, [name]: changed } })}
        onRecognised={name === photoOfIngredients(draft).name ? onRecognised : undefined}
        isRemovable={name === 'ingredientImage'}
        onTitlePress={canAdd ? add : undefined}
      />
    )
  }

  return (
    <View>
      {viewerOf('largeImage', 'Primary Photo')}
      {viewerOf('ingredientImage', 'Ingredients Photo')}
      <ImageSwap isSwapImages={isSwapImages} onChange={isOn => change({ isSwapImages: isOn })} />
    </View>
  )
}
