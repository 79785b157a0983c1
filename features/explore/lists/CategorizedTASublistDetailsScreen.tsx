import type { RouteProp } from '@react-navigation/native'
import { endpointSchema } from '#/app/api/endpointSchema'
import type { ExploreRoutes } from '#/features/explore/routes'
import { ListProducts } from './ListProducts'

interface Props {
  route: RouteProp<ExploreRoutes, 'CategorizedTASublistDetails'>
}

/** The products of one sublist. */
export const CategorizedTASublistDetailsScreen = ({ route: { params } }: Props) => (
  <ListProducts
    key={params.id}
    list={params}
    endpoint={endpointSchema.catalog['navigation/categorizedTaSublist']}
    screen="CategorizedTAShoppingList"
  />
)
