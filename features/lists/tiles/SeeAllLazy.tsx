import type { ReactElement } from 'react'
import { type ScrollViewProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { Id } from '#/app/ids'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import type { Paging } from '#/app/store/pagedList'
import type { PageRequest } from '#/app/store/pagedSteps'
import { Colors } from '#/app/theme'
import type { ProductSummary } from '#/features/lists/records'
import { BaseStyle } from '#/ui/BaseStyle'
import { PagedList } from '#/ui/PagedList'
import { useSignUpPrompt } from '#/ui/useSignUpPrompt'
import { ProductItem } from './ProductItem'

interface Props {
  products: ProductSummary[]
  /** The paged slice that holds the products. */
  paging: Partial<Paging>
  /** Whether the products could not be loaded. */
  hasFailed?: boolean
  /** Loads a page into the caller's state. */
  action: (request: PageRequest) => void
  isRefreshable?: boolean
  /** How near its end the grid asks for the next page, in screens. */
  reach?: number
  /** Scrolls with the products, above them, as wide as the screen. */
  header?: ReactElement
  gridStyle?: StyleProp<ViewStyle>
  onScroll?: ScrollViewProps['onScroll']
  /** Shows the banner for a lost connection. Not needed if the screen around it does. */
  shouldShowNoConnectionModal?: boolean
  withFavorites?: boolean
  selectionMode?: boolean
  onSelectItem?: (id: Id) => void
  /** Names the screen in the events of the sign-up prompt. */
  screen?: string
  /** Shown in place of an empty grid. */
  children?: ReactElement
}

/** Products in two columns, loaded page by page. */
export function SeeAllLazy({
  products,
  paging,
  hasFailed,
  action,
  isRefreshable,
  reach,
  header,
  gridStyle,
  onScroll,
  shouldShowNoConnectionModal = !header,
  withFavorites,
  selectionMode = false,
  onSelectItem,
  screen = '',
  children,
}: Props) {
  const navigation = useAppNavigation<'FavoritesDetails'>()
  const { askForFavorites, signUpPrompt } = useSignUpPrompt(screen)

  const isGridShown = products.length > 0 && !paging.isInitialFetching

  const press = (id: Id) => {
    if (selectionMode) onSelectItem?.(id)
    else navigation.navigate('ProductDetails', { id: String(id) })
  }

  return (
    <BaseStyle shouldShowNoConnectionModal={shouldShowNoConnectionModal} style={styles.frame}>
      <PagedList
        items={products}
        paging={paging}
        hasFailed={hasFailed}
        load={action}
        isRefreshable={isRefreshable}
        reach={reach}
        header={header && <View style={isGridShown && styles.header}>{header}</View>}
        columns={2}
        renderItem={product => (
          <ProductItem
            {...product}
            selectionMode={selectionMode}
            withFavorites={withFavorites}
            handleOpenAuthModal={askForFavorites}
            onPress={() => press(product.id)}
            onLongPress={() => onSelectItem?.(product.id)}
          />
        )}
        empty={children}
        onScroll={onScroll}
        contentStyle={isGridShown && [styles.grid, gridStyle]}
      />
      {signUpPrompt}
    </BaseStyle>
  )
}

const styles = StyleSheet.create({
  frame: { paddingVertical: 0, paddingHorizontal: 0, backgroundColor: Colors.white },
  /** Each tile has its own room at the right. */
  grid: { paddingLeft: 24, paddingRight: 8, paddingTop: 24 },
  header: { marginLeft: -24, marginRight: -8, marginTop: -24 },
})
