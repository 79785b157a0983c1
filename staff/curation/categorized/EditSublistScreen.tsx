import type { RouteProp } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { DeleteList, DeliveryLink } from '#/staff/curation/lists/ListFields'
import { ProductRow } from '#/staff/curation/lists/ProductRow'
import type { CurationRoutes } from '#/staff/curation/routes'
import { EditorScreen } from '#/staff/kit/editor/EditorScreen'
import { SwitchField } from '#/staff/kit/fields/SwitchField'
import { PagedList } from '#/ui/PagedList'
import { Text } from '#/ui/Text'
import { useSublist } from './useSublist'

interface Props {
  route: RouteProp<CurationRoutes, 'EditSubList'>
}

/** Curators take products out of one part of a list by store, or hide it. */
export function EditSublistScreen({ route: { params } }: Props) {
  const { name, instacartListLink } = params.sublist
  const { products, drop, field, save, remove, isBusy } = useSublist(params)

  return (
    <EditorScreen title="Edit Sublist" rightActionName="Update" onSubmit={save} isBusy={isBusy} hasList>
      <PagedList
        {...products}
        reach={0.5}
        header={
          <View style={styles.head}>
            <Text role="heading" style={styles.name}>
              {name}
            </Text>
            <Text style={styles.title}>Products:</Text>
          </View>
        }
        renderItem={product => <ProductRow product={product} onRemove={() => drop(product.id)} />}
        footer={
          <View>
            <SwitchField label="Active" {...field('isActive')} />
            <DeliveryLink address={instacartListLink} />
            <SwitchField label="Show link" {...field('isInstacartLinkActive')} />
            <DeleteList name="sublist" onDelete={remove} />
          </View>
        }
      />
    </EditorScreen>
  )
}

const styles = StyleSheet.create({
  head: { gap: 16, paddingVertical: 19, paddingHorizontal: 26 },
  name: { fontSize: Fonts.size.h5, fontWeight: Fonts.weight.semiBold, textAlign: 'center' },
  title: { fontSize: Fonts.size.medium, fontWeight: Fonts.weight.semiBold, color: Colors.title },
})
