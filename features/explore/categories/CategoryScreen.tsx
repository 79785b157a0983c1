import type { RouteProp } from '@react-navigation/native'
import { ScrollView, StyleSheet } from 'react-native'
import { isSameId } from '#/app/ids'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { AwaitedContents } from '#/features/explore/home/AwaitedContents'
import type { ExploreRoutes } from '#/features/explore/routes'
import { BaseStyle } from '#/ui/BaseStyle'
import { ListItem } from '#/ui/ListItem'

interface Props {
  route: RouteProp<ExploreRoutes, 'Category'>
}

/** What is in one aisle. Push messages open it. */
export function CategoryScreen({ route: { params } }: Props) {
  const navigation = useAppNavigation<'Category'>()
  const { categories } = useAppSelector(rootSelectors.getCategories)
  const aisle = categories.find(({ id }) => isSameId(id, params.id))
  const children = aisle?.childCategories ?? params.category?.childCategories ?? []

  return (
    <BaseStyle style={styles.screen}>
      {children.length === 0 ? (
        <AwaitedContents />
      ) : (
        <ScrollView contentContainerStyle={styles.rows}>
          {children.map(category => (
            <ListItem
              key={category.id}
              data={category}
              isImagePlaceholder={false}
              onPress={() => navigation.navigate('CategoryDetails', { category })}
            />
          ))}
        </ScrollView>
      )}
    </BaseStyle>
  )
}

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  rows: { paddingHorizontal: 24, paddingBottom: 24 },
})
