import { useEffect, useState } from 'react'
import { useAction } from '#/app/store/useAction'
import { clearBrandSearch } from '../brandSearch'
import { DataPicker } from '../fields/DataPicker'
import type { ProductDraft } from '../productDraft'
import { BrandsDropdownModal } from './BrandsDropdownModal'

interface Props {
  value: ProductDraft['brand']
  onChange: (brand: ProductDraft['brand']) => void
  /** Whether a cross takes the brand away. */
  canClear?: boolean
}

/** A product's brand, with the picker that searches for another one. */
export function BrandField({ value, onChange, canClear }: Props) {
  const [isPicking, setIsPicking] = useState(false)
  const clearSearch = useAction(clearBrandSearch)
  useEffect(() => () => void clearSearch(), [clearSearch])

  return (
    <>
      <DataPicker
        title="Brand"
        value={value}
        onPress={() => setIsPicking(true)}
        onCancel={canClear ? () => onChange({}) : undefined}
      />
      <BrandsDropdownModal
        isVisible={isPicking}
        onPick={picked => {
          onChange(picked)
          setIsPicking(false)
        }}
        onCancel={() => setIsPicking(false)}
        onReopen={() => setIsPicking(true)}
      />
    </>
  )
}
