import type { RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native'
import { useLayoutAnimation } from '#/app/layoutAnimation'
import { useOnComponentDidMount } from '#/app/lifecycle'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { useKeepLoaded } from '#/app/navigation/useKeepLoaded'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { Colors, Fonts } from '#/app/theme'
import type { BrowsingRoutes } from '#/features/explore/routes'
import { VideoRows } from '#/features/explore/stores/VideoRows'
import { lookupVideoLinks } from '#/features/explore/stores/videoLinks'
import { ProductItem } from '#/features/lists/tiles/ProductItem'
import { Strip } from '#/features/product/strips/Strip'
import { BaseStyle } from '#/ui/BaseStyle'
import { Failure } from '#/ui/Failure'
import { GoBackButton } from '#/ui/GoBackButton'
import { Image } from '#/ui/Image'
import { Loader } from '#/ui/Loader'
import { Text } from '#/ui/Text'
import { Title } from '#/ui/Title'
import { useSignUpPrompt } from '#/ui/useSignUpPrompt'
import { useTopVeil } from '#/ui/useTopVeil'
import { activeCategoryOf, type Category, getCategoryProductsActions, setVideos } from './categories'
import { picturesFirst } from './picturesFirst'

const PREVIEW_SIZE = 10

interface Props {
  route: RouteProp<BrowsingRoutes, 'CategoryDetails'>
}

/** One category: what to buy and avoid, products and videos. A push message opens it without a category. */
export function CategoryDetailsPage({ route: { params } }: Props) {
  const category = params?.category
  const { onScroll, veil } = useTopVeil()
  return (
    <BaseStyle safeEdges={['top']} style={styles.screen}>
      <View style={styles.body}>
        <ScrollView
          key={category?.id}
          onScroll={onScroll}
          scrollEventThrottle={16}
          contentContainerStyle={styles.content}
        >
          <View style={styles.band}>
            {!!category?.image && (
              <Image source={{ uri: category.image }} contentFit="contain" style={styles.picture} />
            )}
          </View>
          {category && <CategoryContents category={category} />}
        </ScrollView>
        {veil}
        <GoBackButton isFloating />
      </View>
    </BaseStyle>
  )
}

function CategoryContents({ category }: { category: Category }) {
  const { name, buyDescription, avoidDescription } = category
  const videos = useVideos(category)
  useLayoutAnimation(videos)

  return (
    <>
      <Title role="heading" style={styles.name}>
        {name}
      </Title>
      {buyDescription && avoidDescription && (
        <View style={styles.advice}>
          <Advice
            badge={require('#/app/Images/approved-icon.png')}
            label="BUY:"
            color={Colors.accent}
            text={buyDescription}
          />
          <Advice
            badge={require('#/app/Images/not-approved-icon.png')}
            label="AVOID:"
            color={Colors.error2}
            text={avoidDescription}
          />
        </View>
      )}
      <CategoryProducts category={category} />
      {videos?.[0]?.title && (
        <View style={styles.section}>
          <Title role="heading" style={styles.sectionTitle}>
            Related Videos
          </Title>
          <VideoRows videos={videos} />
        </View>
      )}
    </>
  )
}

/** The videos that came with the category. Otherwise they are looked up and kept with it for next time. */
const useVideos = ({ id, links, videos: known }: Category) => {
  const dispatch = useAppDispatch()
  const [videos, setFound] = useState(known)

  useOnComponentDidMount(async () => {
    if (known) return
    const found = await lookupVideoLinks(links)
    if (!found) return
    dispatch(setVideos({ videos: found, subcategoryId: id }))
    setFound(found)
  })

  return videos
}

interface AdviceProps {
  badge: ImageSourcePropType
  label: string
  color: string
  text: string
}

const Advice = ({ badge, label, color, text }: AdviceProps) => (
  <View style={styles.paragraph}>
    <Image source={badge} contentFit="contain" style={styles.badge} />
    <Text style={styles.text}>
      <Text style={[styles.label, { color }]}>{label}</Text> {text}
    </Text>
  </View>
)

function CategoryProducts({ category: { id, name } }: { category: Category }) {
  const navigation = useAppNavigation<'CategoryDetails'>()
  const dispatch = useAppDispatch()
  const { askForFavorites, signUpPrompt } = useSignUpPrompt('categoryDetailsCarousel')
  const { products, isFetching, errorCounter } = useAppSelector(activeCategoryOf(id))
  const load = () => dispatch(getCategoryProductsActions.request({ id, size: PREVIEW_SIZE }))
  useKeepLoaded(products.length === 0 && !isFetching, load)
  useLayoutAnimation(isFetching, products)

  if (isFetching) return <Loader customStyles={styles.loader} />
  if (products.length === 0) return errorCounter > 0 ? <Failure retry={load} /> : null

  return (
    <View style={styles.section}>
      <Strip
        title="Tovin Approved"
        gradientStyle={styles.noGradient}
        onSeeAll={() => navigation.navigate('SeeAll', { id, type: 'Category', name })}
        items={picturesFirst(products)}
        renderItem={product => (
          <ProductItem
            {...product}
            onPress={() => navigation.navigate('ProductDetails', { id: String(product.id) })}
            handleOpenAuthModal={askForFavorites}
            styleContainer={styles.tile}
          />
        )}
      />
      {signUpPrompt}
    </View>
  )
}

const badgeSize = 20 * Fonts.fontScale

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0, backgroundColor: Colors.lightDarkBgColor },
  /** Keeps the back button below the phone's own bar. */
  body: { flex: 1 },
  content: { paddingBottom: 32 },
  band: { height: 200, alignItems: 'center', backgroundColor: Colors.white },
  picture: { width: 165, height: '100%' },
  name: { marginTop: 20, paddingHorizontal: 24, fontWeight: Fonts.weight.bold },
  advice: { gap: 12, marginTop: 16, paddingHorizontal: 24 },
  paragraph: { flexDirection: 'row', gap: 8 },
  badge: { width: badgeSize, height: badgeSize },
  text: { flex: 1, lineHeight: 22 },
  label: { fontWeight: Fonts.weight.bold },
  loader: { marginVertical: 40 },
  section: { marginTop: 20, borderTopWidth: 1, borderTopColor: Colors.primaryBorder },
  sectionTitle: {
    marginVertical: 16,
    paddingHorizontal: 24,
    fontSize: Fonts.size.h5,
    fontWeight: Fonts.weight.bold,
  },
  noGradient: { display: 'none' },
  /** The strip leaves its own room between tiles. */
  tile: { marginRight: 0, marginBottom: 4 },
})
