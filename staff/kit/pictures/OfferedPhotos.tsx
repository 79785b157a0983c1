import { useState } from 'react'
import { View } from 'react-native'
import { usePickPhoto } from '#/staff/kit/editor/coverForm'
import type { ProductDraft } from '#/staff/kit/editor/productDraft'
import { photoOfIngredients } from '#/staff/kit/ingredients/IngredientTexts'
import {
  type IngredientRecognition,
  type LoadedTexts,
  textsToTake,
} from '#/staff/kit/ingredients/recognition'
import { ScannedIngredients } from '#/staff/kit/ingredients/ScannedIngredients'
import { EXTERNAL_IMAGE, getImagesWithExistingOnes } from '#/staff/kit/photos'
import { ImageSwap } from './ImageSwap'
import { ImageViewer } from './ImageViewer'

interface Props {
  /** Has the ingredient texts as they were loaded. */
  product: LoadedTexts
  draft: ProductDraft
  change: (changes: Partial<ProductDraft>) => void
  /** Whether staff can add photos of their own. */
  canAdd?: boolean
}

/** The photos that shoppers have sent of a product, to choose its two from and to read the ingredient texts from. */
export function OfferedPhotos({ product, draft, change, canAdd = false }: Props) {
  const pickPhoto = usePickPhoto()
  const [recognised, setRecognised] = useState<IngredientRecognition>()
  const { offered } = draft
  if (!offered) return null

  const viewerOf = (name: 'largeImage' | 'ingredientImage', title: string) => {
    const choice = offered[name]
    const { images } = choice
    const add = () =>
      pickPhoto(({ uri }) => {
        const id = `${EXTERNAL_IMAGE}_${images.length}`
        const all = getImagesWithExistingOnes(images, uri, id)
        change({ [name]: uri, offered: { ...offered, [name]: { ...choice, images: all } } })
      })
    return (
      <ImageViewer
        title={canAdd ? `Add ${title}` : title}
        choice={choice}
        onChange={changed => change({ offered: { ...offered, [name]: changed } })}
        onRecognised={name === photoOfIngredients(draft).name ? setRecognised : undefined}
        isRemovable={name === 'ingredientImage'}
        onTitlePress={canAdd ? add : undefined}
      />
    )
  }

  return (
    <View>
      {viewerOf('largeImage', 'Primary Photo')}
      {viewerOf('ingredientImage', 'Ingredients Photo')}
      <ImageSwap draft={draft} change={change} />
      <ScannedIngredients
        answer={recognised}
        onTake={answer => change(textsToTake(answer, draft, product))}
        onClose={() => setRecognised(undefined)}
      />
    </View>
  )
}
