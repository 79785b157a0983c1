import { endpointSchema } from '#/app/api/endpointSchema'
import { ListProducts } from './ListProducts'
import type { TaList } from './taLists'

interface Props {
  /** A push message tells the id alone, or not even that. */
  route: { params: Partial<TaList> }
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
