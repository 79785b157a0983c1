import { FlatList, StyleSheet, View } from 'react-native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { ProductItem } from '#/features/lists/tiles/ProductItem'
import { NotificationModal } from '#/ui/NotificationModal'
import { useAuthModal } from '#/ui/useAuthModal'
import { AislePageHeader } from './AislePageHeader'
import { SeeAllRow } from './SeeAllRow'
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
  const { isAuthModalVisible, handleOpenAuthModal, handleCloseAuthModal, handleSignUp } = useAuthModal()

  return (
    <View>
      <AislePageHeader title={title} onBack={onBack} />
      {Object.entries(departments).map(([department, products]) => (
        <View key={department} style={styles.department}>
          <SeeAllRow title={department} onSeeAll={() => onSeeAll(department)} />
          <FlatList
            horizontal
            nestedScrollEnabled
            bounces={false}
            overScrollMode="never"
            showsHorizontalScrollIndicator={false}
            initialNumToRender={3}
            data={products}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item: { smallImage, ...product } }) => (
              <ProductItem
                {...product}
                mediumImage={smallImage}
                approvedImageContainer={!product.approvalStatus && styles.noBadge}
                handleOpenAuthModal={handleOpenAuthModal}
                onPress={() => navigation.navigate('ProductDetails', { id: String(product.id) })}
              />
            )}
            contentContainerStyle={styles.products}
          />
        </View>
      ))}
      <NotificationModal
        type="favoritesSignUp"
        eventKey="parentCategoryStore"
        isVisible={isAuthModalVisible}
        handleSubmit={handleSignUp}
        handleClose={handleCloseAuthModal}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  department: { marginBottom: 8 },
  /** Each tile has its own room at the right. */
  products: { paddingLeft: 24, paddingRight: 8 },
  noBadge: { display: 'none' },
})
