import { Colors } from '#/app/theme'
import { SearchIngredients } from '#/features/product/guide/SearchIngredients'
import { CustomHeader } from '#/ui/CustomHeader'
import { later } from './later'

const gradientBackground = {
  gradientColors: Colors.gradientLightBlue,
  start: { x: 0, y: 1 },
  end: { x: 2.5, y: 1.5 },
}

/** The ingredient guide, with its search field in the header. */
export const guideScreen = {
  getComponent: () => later('IngredientsList'),
  options: {
    headerShown: true,
    header: () => (
      <CustomHeader gradientBackground={gradientBackground}>
        <SearchIngredients />
      </CustomHeader>
    ),
  },
}
