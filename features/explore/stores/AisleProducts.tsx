import { StyleSheet, View } from 'react-native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { capitalizeWords } from '#/app/text'
import { ProductItem } from '#/features/lists/tiles/ProductItem'
import { Strip } from '#/features/product/strips/Strip'
import { useSignUpPrompt } from '#/ui/useSignUpPrompt'
import { AislePageHeader } from './AislePageHeader'
import type { StoreProduct } from './stores'

interface Props {
  title: string
  /** Products by the name of their department. */
  departments: Record<string, StoreProduct[]>
  onSeeAll: (department: string) => void
  onBack: () => void
}

/** The departments of an aisle, each with a row of products. */
export function AisleProducts({ title, departments, onSeeAll, onBack }: Props) {
  const navigation = useAppNavigation<'StoreDetails'>()
  const { askForFavorites, signUpPrompt } = useSignUpPrompt('parentCategoryStore')

  return (
    <View>
      <AislePageHeader title={title} onBack={onBack} />
      {Object.entries(departments).map(([department, products]) => (
        <Strip
          key={department}
          title={capitalizeWords(department)}
          seeAllText="See all"
          onSeeAll={() => onSeeAll(department)}
          gradientStyle={styles.hidden}
          itemsStyle={styles.tiles}
          items={products}
          renderItem={({ smallImage, ...product }) => (
            <ProductItem
              {...product}
              mediumImage={smallImage}
              approvedImageContainer={!product.approvalStatus && styles.hidden}
              styleContainer={styles.tile}
              handleOpenAuthModal={askForFavorites}
              onPress={() => navigation.navigate('ProductDetails', { id: String(product.id) })}
            />
          )}
        />
      ))}
      {signUpPrompt}
    </View>
  )
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  tiles: { gap: 16 },
  /** The strip leaves its own room between tiles. */
  tile: { marginRight: 0, marginBottom: 0 },
})
