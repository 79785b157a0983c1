import { useState } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { useOnComponentDidMount } from '#/app/lifecycle'
import { rootSelectors } from '#/app/store/selectors'
import { useAction } from '#/app/store/useAction'
import { useAppSelector } from '#/app/store/useAppSelector'
import {
  type CategoryForSubmit,
  categoriesForSubmitPhotosRequest,
} from '#/features/scan/categoriesForSubmitPhotos'
import { Loader } from '#/ui/Loader'
import { SearchableDropdownItem } from '#/ui/SearchableDropdownItem'

interface Props {
  onSelect: (category: CategoryForSubmit) => void
}

/** Asks what kind of product the photos show. Nothing is marked yet, even for people who return here. */
export function SelectCategories({ onSelect }: Props) {
  const { categoriesForSubmitPhotos, isFetching } = useAppSelector(rootSelectors.getCategoriesForSubmitPhotos)
  const requestCategories = useAction(categoriesForSubmitPhotosRequest)
  const [markedName, setMarkedName] = useState<string>()

  useOnComponentDidMount(() => {
    if (categoriesForSubmitPhotos.length === 0) requestCategories()
  })

  const select = (category: CategoryForSubmit) => {
    setMarkedName(category.name)
    onSelect(category)
  }

  if (isFetching) return <Loader size="small" />
  return (
    <FlatList
      data={categoriesForSubmitPhotos}
      keyExtractor={({ name }) => name}
      extraData={markedName}
      renderItem={({ item }) => (
        <SearchableDropdownItem
          name={item.name}
          description={item.description}
          withImage
          image={item.image}
          imageWrapperStyles={styles.picture}
          chosen={item.name === markedName}
          onPress={() => select(item)}
        />
      )}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingTop: 8 },
  picture: { width: 70, height: 70 },
})
