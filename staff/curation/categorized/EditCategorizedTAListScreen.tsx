import type { RouteProp } from '@react-navigation/native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { DeleteList, ListHead, RetailerField } from '#/staff/curation/lists/ListFields'
import { listDraftOf } from '#/staff/curation/lists/listForm'
import { ProductRow } from '#/staff/curation/lists/ProductRow'
import { useListEditor } from '#/staff/curation/lists/useListEditor'
import type { CurationRoutes } from '#/staff/curation/routes'
import { EditorScreen } from '#/staff/kit/editor/EditorScreen'
import { SwitchField } from '#/staff/kit/fields/SwitchField'
import {
  categorizedAdminTaListsRequest,
  deleteAdminTaList,
} from '#/staff/kit/pickers/categorizedAdminTaLists'
import { Sublists } from './Sublists'

interface Props {
  route: RouteProp<CurationRoutes, 'EditCategorizedTAList'>
}

/** Curators look after a shopping list by store. What they add finds its sublist by itself. */
export function EditCategorizedTAListScreen({ route: { params = {} } }: Props) {
  const { item, instacartRetailers, successModalOverrides } = params
  const navigation = useAppNavigation()
  const editor = useListEditor('categorizedTaList', {
    start: () => listDraftOf(item),
    links: successModalOverrides,
    load: categorizedAdminTaListsRequest,
    deletion: deleteAdminTaList,
    afterUpdate: { text: 'View Categorized TA List', onPress: () => navigation.goBack() },
  })
  const { draft, change, field, frame, onDelete } = editor
  const { products } = draft

  return (
    <EditorScreen {...frame}>
      <ListHead {...editor} />
      {products.map(product => (
        <ProductRow
          key={product.id}
          product={product}
          onRemove={() => change({ products: products.filter(({ id }) => id !== product.id) })}
        />
      ))}
      <Sublists start={item?.taSublists} />
      <SwitchField label="Active" {...field('isActive')} />
      <RetailerField retailers={instacartRetailers} {...field('retailerId')} />
      <DeleteList onDelete={onDelete} />
    </EditorScreen>
  )
}
