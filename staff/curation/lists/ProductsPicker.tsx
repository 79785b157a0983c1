import { useState } from 'react'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { Picker } from '#/staff/kit/pickers/Picker'
import { NothingFoundYet, usePausedSearch } from '#/staff/kit/pickers/search'
import {
  type FoundProduct,
  multipleProductsSearchClear,
  multipleProductsSearchRequest,
} from './multipleProductsSearch'

export type PickedProduct = Pick<FoundProduct, 'id' | 'name' | 'approvalStatus'>

interface Props {
  isVisible: boolean
  /** Products that the list has already. */
  taken: Pick<PickedProduct, 'id'>[]
  onAdd: (products: PickedProduct[]) => void
  onCancel: () => void
}

/** Searches the whole catalogue for products to put on a list. */
export function ProductsPicker({ isVisible, taken, onAdd, onCancel }: Props) {
  const dispatch = useAppDispatch()
  const { result, isFetching } = useAppSelector(rootSelectors.getMultipleProductsSearch)
  const [text, setText] = useState('')
  const hasSearched = usePausedSearch(text, searchText =>
    dispatch(multipleProductsSearchRequest({ searchText })),
  )

  return (
    <Picker
      isVisible={isVisible}
      title="Related products"
      taken={taken}
      onCancel={() => {
        dispatch(multipleProductsSearchClear())
        onCancel()
        setText('')
      }}
      onAdd={products => {
        onAdd(products.map(({ id, name, approvalStatus }) => ({ id, name, approvalStatus })))
        setText('')
      }}
      text={text}
      onChangeText={setText}
      items={result}
      isFetching={isFetching}
      rowOf={({ name, smallImage, approvalStatus, scanCounter }) => ({
        name,
        withImage: true,
        image: smallImage,
        withStatus: true,
        approvalStatus: approvalStatus ?? undefined,
        scanCounter,
      })}
      empty={<NothingFoundYet text={text} hasSearched={hasSearched} prompt="Search for products." />}
    />
  )
}
