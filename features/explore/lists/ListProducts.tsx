import { StyleSheet, View } from 'react-native'
import type { Endpoint } from '#/app/api/endpointSchema'
import type { Id } from '#/app/ids'
import { getPage, usePages } from '#/app/store/usePages'
import { Fonts } from '#/app/theme'
import type { ProductSummary } from '#/features/lists/records'
import { SeeAllLazy } from '#/features/lists/tiles/SeeAllLazy'
import { BaseStyle } from '#/ui/BaseStyle'
import { GoBackButton } from '#/ui/GoBackButton'
import { Image } from '#/ui/Image'
import { Text } from '#/ui/Text'
import { Title } from '#/ui/Title'
import { useTopVeil } from '#/ui/useTopVeil'
import { canOrder, OrderButton } from './OrderButton'

interface Props {
  /** What is known of the list. */
  list: {
    id?: Id
    name?: string
    image?: string
    instacartListLink?: string
    isInstacartLinkActive?: boolean
  }
  /** The endpoint for lists of this kind. */
  endpoint: Endpoint
  /** Names the screen in the events of the sign-up prompt. */
  screen: string
}

/** The products of one of the reviewer's lists, with its picture and name above them. */
export function ListProducts({ list, endpoint, screen }: Props) {
  const { id = '', name, image } = list
  const { items, paging, load } = usePages<ProductSummary>(
    ({ page }) => getPage(endpoint.withId(`${encodeURIComponent(id)}/products`), page),
    { failureText: 'Failed to fetch products' },
  )

  const { onScroll, veil } = useTopVeil()

  return (
    <BaseStyle safeEdges={['top']} style={styles.screen}>
      <View style={styles.body}>
        <SeeAllLazy
          products={items}
          paging={paging}
          action={load}
          reach={0.5}
          screen={screen}
          header={
            <View style={[styles.header, !image && styles.belowBackButton]}>
              {!!image && <Image source={{ uri: image }} contentFit="contain" style={styles.picture} />}
              <Title role="heading" style={styles.name}>
                {name}
              </Title>
            </View>
          }
          onScroll={onScroll}
          gridStyle={canOrder(list) && styles.aboveOrderButton}
        >
          <NoProducts />
        </SeeAllLazy>
        {veil}
        <GoBackButton isFloating />
        <OrderButton list={list} listName={name} />
      </View>
    </BaseStyle>
  )
}

const NoProducts = () => (
  <View style={styles.empty}>
    <Image
      source={require('#/app/Images/no-results-icon.png')}
      contentFit="contain"
      style={styles.emptyPicture}
    />
    <Text style={styles.emptyText}>We don't seem to find any products in this list.</Text>
  </View>
)

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  body: { flex: 1 },
  header: { alignItems: 'center', paddingTop: 16, paddingBottom: 24, paddingHorizontal: 24 },
  belowBackButton: { paddingTop: 60 },
  picture: { width: 120, height: 120, marginVertical: 24, borderRadius: 60 },
  name: { fontWeight: Fonts.weight.bold, textAlign: 'center' },
  aboveOrderButton: { paddingBottom: 50 + 40 * Fonts.fontScale },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  emptyPicture: { width: 57, height: 86 },
  emptyText: { maxWidth: 276 * Fonts.fontScale, lineHeight: 22, textAlign: 'center' },
})
