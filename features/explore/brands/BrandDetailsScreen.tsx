import type { RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLayoutAnimation } from '#/app/layoutAnimation'
import { Fonts } from '#/app/theme'
import type { CatalogueRoutes } from '#/features/explore/routes'
import { SeeAllLazy } from '#/features/lists/tiles/SeeAllLazy'
import { BaseStyle } from '#/ui/BaseStyle'
import { GoBackButton } from '#/ui/GoBackButton'
import { Image } from '#/ui/Image'
import { NoResults } from '#/ui/placeholders'
import { ResetFilters } from '#/ui/ResetFilters'
import { SearchRow } from '#/ui/SearchRow'
import { StatusFilter } from '#/ui/StatusFilter'
import { Text } from '#/ui/Text'
import { Title } from '#/ui/Title'
import { useBrandProducts } from './useBrandProducts'

interface Props {
  route: RouteProp<CatalogueRoutes, 'BrandDetails'>
}

/** One brand. The key starts the screen over when a push message names another one. */
export const BrandDetailsScreen = ({ route: { params } }: Props) => (
  <BrandPage key={String(params.id)} {...params} />
)

/** The products of a brand, which can be searched and filtered. */
function BrandPage(params: CatalogueRoutes['BrandDetails']) {
  const { name, image } = params
  const brand = useBrandProducts(params)
  useLayoutAnimation(brand.isSearchResults)

  return (
    <BaseStyle safeEdges={['top']} shouldShowNoConnectionModal={false} style={styles.screen}>
      <View style={styles.body}>
        <View style={[styles.header, !image && styles.belowBackButton]}>
          {!!image && <Image source={{ uri: image }} contentFit="contain" style={styles.picture} />}
          <Title role="heading" style={styles.name}>
            {name}
          </Title>
          {brand.isSearchResults ? (
            <Text style={styles.explanation}>
              There are no products available under this brand, but check out these Tovin Approved ones:
            </Text>
          ) : (
            <SearchAndFilter brand={brand} />
          )}
        </View>
        <SeeAllLazy
          products={brand.products}
          paging={brand.paging}
          action={brand.loadMore}
          hasFailed={brand.hasFailed}
          isRefreshable={false}
          shouldShowNoConnectionModal={false}
          screen="brandDetails"
        >
          <NoResults subTitle="We don't seem to find any products in this brand." />
        </SeeAllLazy>
        <GoBackButton isFloating />
      </View>
    </BaseStyle>
  )
}

function SearchAndFilter({ brand }: { brand: ReturnType<typeof useBrandProducts> }) {
  const [text, setText] = useState('')
  const { selectedFilters, paging } = brand
  const canReset = selectedFilters.length > 0 && !paging.isInitialFetching

  return (
    <>
      <SearchRow
        placeholder="Search Products"
        text={text}
        isActive={brand.isSearchActive}
        onChangeText={setText}
        onSearch={brand.search}
        onFocus={brand.startSearch}
        onCancel={brand.cancelSearch}
      />
      <View style={styles.filters}>
        <StatusFilter selected={selectedFilters} onChange={brand.filter} />
        <ResetFilters disabled={!canReset} onPress={() => brand.filter([])} />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  /** Keeps the back button below the phone's own bar. */
  body: { flex: 1 },
  header: { gap: 12, paddingTop: 12 },
  belowBackButton: { paddingTop: 24 + 40 * Fonts.fontScale },
  picture: { height: 100, marginHorizontal: 72 },
  name: { marginHorizontal: 24, fontWeight: Fonts.weight.bold, textAlign: 'center' },
  explanation: { marginHorizontal: 24, lineHeight: 22, textAlign: 'center' },
  filters: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 24,
  },
})
