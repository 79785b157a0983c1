import { Fragment, useDeferredValue } from 'react'
import { StyleSheet } from 'react-native'
import { WINDOW_WIDTH } from '#/app/constants'
import { SavingsList } from '#/features/explore/promotions/SavingsList'
import { ProductItem } from '#/features/lists/tiles/ProductItem'
import { Strip } from '#/features/product/strips/Strip'
import { BlankItem, BrowseItem, pictureRowStyle } from './BrowseItem'
import { PromotionItem } from './PromotionItem'
import type { Section } from './sections'

interface Props {
  sections: Section[]
  /** Called when a guest presses the heart of a product. */
  askForFavorites: () => void
}

/** The catalogue, a strip for each section. The partners' offers stand below the second one. */
export function BrowseList({ sections, askForFavorites }: Props) {
  // What lies below the first section is out of view, and drawn once that one can be seen.
  const isWhole = useDeferredValue(true, false)

  return (isWhole ? sections : sections.slice(0, 1)).map(
    ({ title, kind, background, tiles, isAwaited, open, openAll }, index) => (
      <Fragment key={title}>
        {kind === 'products' && <PromotionItem />}
        <Strip
          title={title}
          seeAllText="See all"
          onSeeAll={openAll}
          backdropGradient={background}
          gradientStyle={styles.gradient}
          itemsStyle={kind !== 'products' && pictureRowStyle}
          items={isAwaited ? blankTiles : tiles}
          renderItem={tile =>
            isAwaited ? (
              <BlankItem />
            ) : kind === 'products' ? (
              <ProductItem
                {...tile}
                onPress={() => open(tile)}
                handleOpenAuthModal={askForFavorites}
                styleContainer={styles.product}
              />
            ) : (
              <BrowseItem {...tile} isRound={kind === 'round pictures'} onPress={() => open(tile)} />
            )
          }
        />
        {index === 1 && <SavingsList />}
      </Fragment>
    ),
  )
}

const blankTiles: Section['tiles'] = [1, 2, 3, 4].map(id => ({ id, name: '' }))

const styles = StyleSheet.create({
  gradient: { height: '80%' },
  product: { width: (WINDOW_WIDTH - 64) / 2, marginRight: 0, marginBottom: 4 },
})
