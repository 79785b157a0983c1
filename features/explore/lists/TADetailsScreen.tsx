import type { RouteProp } from '@react-navigation/native'
import { endpointSchema } from '#/app/api/endpointSchema'
import type { CatalogueRoutes } from '#/features/explore/routes'
import { ListProducts } from './ListProducts'

interface Props {
  route: RouteProp<CatalogueRoutes, 'TAListDetails'>
}

/** The products of one of the reviewer's shopping lists. A push message may name another one, which starts anew. */
export const TADetailsScreen = ({ route: { params } }: Props) => (
  <ListProducts
    key={params.id}
    list={params}
    endpoint={endpointSchema.catalog['navigation/taList']}
    screen="TAShoppingList"
  />
)
