import type { RouteProp } from '@react-navigation/native'
import { View } from 'react-native'
import type { CurationRoutes } from '#/staff/curation/routes'
import { EditorScreen } from '#/staff/kit/editor/EditorScreen'
import { SwitchField } from '#/staff/kit/fields/SwitchField'
import { ReorderList } from '#/staff/kit/lists/ReorderList'
import { adminTaListsRequest, deleteTaLists } from './adminTaLists'
import { DeleteList, DeliveryLink, ListHead, RetailerField } from './ListFields'
import { listDraftOf } from './listForm'
import { ProductRow } from './ProductRow'
import { useListEditor } from './useListEditor'

interface Props {
  route: RouteProp<CurationRoutes, 'EditTAList'>
}

/** Curators put a shopping list together. */
export function EditTAListScreen({ route: { params = {} } }: Props) {
  const { item, instacartRetailers, successModalOverrides } = params
  const editor = useListEditor('taList', {
    start: () => listDraftOf(item, item?.products),
    links: successModalOverrides,
    load: adminTaListsRequest,
    deletion: deleteTaLists,
  })
  const { draft, change, field, frame, onDelete } = editor
  const { products } = draft

  return (
    <EditorScreen {...frame} hasList>
      <ReorderList
        header={<ListHead {...editor} />}
        items={products}
        renderItem={product => (
          <ProductRow
            product={product}
            hasHandle
            onRemove={() => change({ products: products.filter(({ id }) => id !== product.id) })}
          />
        )}
        onReorder={ordered => change({ products: ordered })}
        footer={
          <View>
            <SwitchField label="Active" {...field('isActive')} />
            <DeliveryLink address={draft.id ? item?.instacartListLink : undefined} />
            <RetailerField retailers={instacartRetailers} {...field('retailerId')} />
            <SwitchField label="Show link" {...field('isInstacartLinkActive')} />
            <DeleteList onDelete={onDelete} />
          </View>
        }
      />
    </EditorScreen>
  )
}
