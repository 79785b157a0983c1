import { useEffect, useState } from 'react'
import { useAction } from '#/app/store/useAction'
import type { ProductDraft } from '#/staff/kit/editor/productDraft'
import { DataPicker } from '#/staff/kit/fields/DataPicker'
import { BrandsDropdownModal } from './BrandsDropdownModal'
import { clearBrandSearch } from './brandSearch'

interface Props {
  title?: string
  /** Title over the brands to pick from. */
  pickerTitle?: string
  value: ProductDraft['brand']
  onChange: (brand: ProductDraft['brand']) => void
  /** Whether a cross takes the brand away. */
  canClear?: boolean
  /** Whether those who may create a brand can do so from the picker. */
  canCreate?: boolean
}

/** The brand of a record, with the picker that searches for another one. */
export function BrandField({
  title = 'Brand',
  pickerTitle,
  value,
  onChange,
  canClear,
  canCreate = true,
}: Props) {
  const [isPicking, setIsPicking] = useState(false)
  const clearSearch = useAction(clearBrandSearch)
  useEffect(() => () => void clearSearch(), [clearSearch])

  return (
    <>
      <DataPicker
        title={title}
        value={value}
        onPress={() => setIsPicking(true)}
        onCancel={canClear ? () => onChange({}) : undefined}
      />
      <BrandsDropdownModal
        isVisible={isPicking}
        title={pickerTitle}
        onPick={picked => {
          onChange(picked)
          setIsPicking(false)
        }}
        onCancel={() => setIsPicking(false)}
        onReopen={canCreate ? () => setIsPicking(true) : undefined}
      />
    </>
  )
}
