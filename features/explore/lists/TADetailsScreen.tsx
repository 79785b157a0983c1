import { endpointSchema } from '#/app/api/endpointSchema'
import { ListProducts } from './ListProducts'
import type { TaList } from './taLists'

interface Props {
  /** A push message brings only the id, or not even that. */
  route: { params: Partial<TaList> }
}

/** The products of one of the reviewer's shopping lists. The key starts it over when another one is named. */
export const TADetailsScreen = ({ route: { params } }: Props) => (
  <ListProducts
    key={params.id}
    list={params}
    endpoint={endpointSchema.catalog['navigation/taList']}
    screen="TAShoppingList"
  />
)
