import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { usePickPhoto } from '#/staff/kit/editor/coverForm'
import type { ProductDraft } from '#/staff/kit/editor/productDraft'
import { AIRecognition } from '#/staff/kit/ingredients/AIRecognition'
import {
  type IngredientRecognition,
  type LoadedTexts,
  textsToTake,
} from '#/staff/kit/ingredients/recognition'
import { ScannedIngredients } from '#/staff/kit/ingredients/ScannedIngredients'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { DeletePhoto } from './DeletePhoto'
import { ImageRotator } from './ImageRotator'
import { ImageSwap } from './ImageSwap'
import { PhotoPager } from './PhotoPager'

interface Props {
  /** Has the ingredient texts as they were loaded. */
  product: LoadedTexts
  draft: ProductDraft
  change: (changes: Partial<ProductDraft>) => void
  /** The photos that may be taken away. */
  deletable?: { largeImage?: boolean; ingredientImage?: boolean }
  /** Photos that a shopper has just sent: a missing one stays missing, and texts are read one by one. */
  isRequest?: boolean
}

/** The two photos of a product, to look at, replace, cut and swap, and to read the ingredient texts from. */
export function ReviewImages({ product, draft, change, deletable, isRequest = false }: Props) {
  const pickPhoto = usePickPhoto()
  const [recognised, setRecognised] = useState<IngredientRecognition>()
  const canSwap = draft.largeImage !== '' && draft.ingredientImage !== ''
  const ingredientsPage = canSwap && draft.isSwapImages ? 'largeImage' : 'ingredientImage'

  const pageOf = (name: 'largeImage' | 'ingredientImage', title: string) => {
    const photo = draft[name]
    const setPhoto = (address: string) => change({ [name]: address })
    const pick = () => pickPhoto(({ uri }) => setPhoto(uri))
    return {
      id: name,
      photo,
      buttons: photo !== '' && (
        <>
          {name === ingredientsPage && !isRequest && (
            <AIRecognition photo={photo} onRecognised={setRecognised} />
          )}
          <ImageRotator image={photo} setImage={setPhoto} />
          {deletable?.[name] && (
            <DeletePhoto name={`Delete ${title}`} bottom={50} onPress={() => setPhoto('')} />
          )}
        </>
      ),
      foot: (photo !== '' || !isRequest) && <PickPhoto isFirst={photo === ''} title={title} onPress={pick} />,
    }
  }

  return (
    <View>
      <PhotoPager
        hasArrows
        pages={[pageOf('largeImage', 'Primary Photo'), pageOf('ingredientImage', 'Ingredients Photo')]}
      />
      {canSwap && <ImageSwap draft={draft} change={change} />}
      <ScannedIngredients
        answer={recognised}
        onTake={answer => change(textsToTake(answer, draft, product))}
        onClose={() => setRecognised(undefined)}
      />
    </View>
  )
}

interface PickPhotoProps {
  /** There is no photo yet: the empty place above is part of the button. */
  isFirst: boolean
  title: string
  onPress: () => void
}

function PickPhoto({ isFirst, title, onPress }: PickPhotoProps) {
  const { width } = useWindowDimensions()
  return (
    <Touchable onPress={onPress} hitSlop={isFirst ? { top: width } : undefined} style={styles.pick}>
      <Text style={styles.title}>{`${isFirst ? 'Add' : 'Change'} ${title}`}</Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  pick: { alignItems: 'center', paddingVertical: 12 },
  title: { color: Colors.accent, fontSize: Fonts.size.medium, fontWeight: Fonts.weight.semiBold },
})
