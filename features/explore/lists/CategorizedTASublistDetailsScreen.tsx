import { endpointSchema } from '#/app/api/endpointSchema'
import type { TaSublist } from './categorizedTaLists'
import { ListProducts } from './ListProducts'

interface Props {
  /** `image` belongs to the list that holds the sublist. */
  route: { params: Partial<TaSublist> & { image?: string } }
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
