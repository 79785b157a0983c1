import { type SortPickerItem, sortPickerData } from '#/app/constants'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import type { FilterSet } from '#/staff/kit/lists/FilterDropdown'
import { catalogueFilters, choicesOf, filterGroup } from '#/staff/kit/lists/filters'
import { HeaderSearchForm } from '#/staff/kit/lists/HeaderSearchForm'
import { ListScreen } from '#/staff/kit/lists/ListScreen'
import { ProductListItem } from '#/staff/kit/lists/ProductListItem'
import type { SearchQueue } from '#/staff/kit/lists/searchQueue'
import { useOpenProduct } from '#/staff/kit/lists/useOpenProduct'
import { useQueueSearch } from '#/staff/kit/lists/useQueueSearch'
import { editItems, editItemsDE } from './editItems'

/** The list for admins and promoted data entry. */
export const EditItemsScreen = () => (
  <EditItems
    queue={useAppSelector(rootSelectors.getProductsWithEmptyProperties)}
    creators={editItems}
    sortValues={editItemsSortPickerData}
  />
)

/** The list for plain data entry, which chooses what is missing. */
export function EditItemsDataEntryScreen() {
  const queue = useAppSelector(rootSelectors.getProductsWithEmptyPropertiesDE)
  return (
    <EditItems
      queue={queue}
      creators={editItemsDE}
      sortValues={sortPickerData}
      filters={filters}
      total={queue.total}
      fromDataEntry
    />
  )
}

const editItemsSortPickerData = [
  { label: 'Default', value: 'default' },
  { label: 'Scan', value: 'scan' },
]

const filters: FilterSet = {
  approvalStatus: catalogueFilters.approvalStatus,
  categoriesFilter: catalogueFilters.categoriesFilter,
  ingredientsFilter: filterGroup('Ingredients', {
    ingredients_missing_image_present: 'Ingredients NO + Ingredient Photo YES',
  }),
  missingFilter: {
    filterTitle: 'Contains Missing Info',
    filterValues: choicesOf({
      name: 'Missing Name',
      ingredients: 'Missing Ingredients',
      category: 'Missing Category',
      brand: 'Missing Brand',
      image: 'Missing Main Image',
    }),
  },
}

interface Props {
  queue: ReturnType<SearchQueue['reducer']>
  creators: SearchQueue
  sortValues: readonly SortPickerItem[]
  /** Without filters, a button shows what was skipped. */
  filters?: FilterSet
  total?: number
  fromDataEntry?: boolean
}

/** Products that lack something. Each opens in the editor that completes it. */
function EditItems({ queue, creators, sortValues, filters, total, fromDataEntry }: Props) {
  const { request } = creators.actions
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation<'EditItems'>()
  const { openProduct, isOpening } = useOpenProduct(product =>
    navigation.navigate('EditProduct', { ...product, fromDataEntry }),
  )
  const { header, load } = useQueueSearch({
    queue,
    creators: { ...creators, request },
    sortValues,
    filters,
    cleanFilter: { missingFilter: 'ingredients' },
  })
  /** A refresh sends it, however short it is. */
  const { text } = header.search

  const withSkipped = queue.filter.withSkipped === 'true'
  const toggleSkipped = () => {
    dispatch(creators.setFilters({ withSkipped: String(!withSkipped) }))
    dispatch(request({ isInitialFetching: true, searchText: text }))
  }

  return (
    <ListScreen
      header={
        <HeaderSearchForm
          title="Edit Items"
          {...header}
          action={
            filters ? undefined : { name: withSkipped ? 'Hide Skipped' : 'Show All', onPress: toggleSkipped }
          }
        />
      }
      items={queue.products}
      paging={queue}
      load={asked => load({ ...asked, searchText: text })}
      opening="always"
      renderItem={product => <ProductListItem item={product} handlePress={openProduct} />}
      total={total}
      isBusy={isOpening}
    />
  )
}
