import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import type { PageRequest } from '#/app/store/pagedSteps'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { Fonts } from '#/app/theme'
import { ListScreen } from '#/staff/kit/lists/ListScreen'
import { ProductListItem } from '#/staff/kit/lists/ProductListItem'
import { SortBlock } from '#/staff/kit/lists/SortBlock'
import { SubHeader } from '#/staff/kit/lists/SubHeader'
import { useOpenProduct } from '#/staff/kit/lists/useOpenProduct'
import { CustomHeader } from '#/ui/CustomHeader'
import { questionableProductsActions, setSort } from './questionableProducts'

const questionableSortPickerData = [
  { label: 'Default', value: 'default' },
  { label: 'Scan', value: 'scan' },
  { label: 'Date', value: 'date' },
]

/** Products that somebody of the staff was in doubt about. */
export function QuestionableProductsScreen() {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation<'QuestionableProducts'>()
  const isAdmin = useAppSelector(rootSelectors.getIsAdmin)
  const queue = useAppSelector(rootSelectors.getQuestionableProducts)
  const { openProduct, isOpening } = useOpenProduct(product =>
    navigation.navigate(isAdmin ? 'ImageProposalDetails' : 'ImageProposalDetailsDataEntry', {
      ...product,
      questionable: true,
    }),
  )

  const { hasIngredientImage, sortType, isInitialFetching, isMoreFetching, isRefreshing } = queue
  const load = (changed: PageRequest & { hasIngredientImage?: boolean }) =>
    dispatch(questionableProductsActions.request({ hasIngredientImage, ...changed }))

  return (
    <ListScreen
      header={
        <>
          <CustomHeader title="Questionable" titleStyle={{ fontWeight: Fonts.weight.bold }}>
            <SortBlock
              sortValues={questionableSortPickerData}
              sortType={sortType}
              handleSort={picked => {
                dispatch(setSort(picked))
                load({ isInitialFetching: true })
              }}
              disabled={isInitialFetching || isMoreFetching || isRefreshing}
            />
          </CustomHeader>
          <SubHeader
            label="Only items with Ingredient photo"
            isOn={hasIngredientImage}
            onSwitch={isOn => load({ isInitialFetching: true, hasIngredientImage: isOn })}
            isLoading={isInitialFetching}
          />
        </>
      }
      items={queue.products}
      paging={queue}
      load={load}
      renderItem={product => <ProductListItem item={product} handlePress={openProduct} />}
      emptyText="No Products found."
      isBusy={isOpening}
    />
  )
}
