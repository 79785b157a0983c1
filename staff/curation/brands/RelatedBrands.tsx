import { useState } from 'react'
import type { Brand } from '#/features/explore/brands/brands'
import { RelatedRecords } from '#/staff/kit/pickers/RelatedRecords'
import { BrandsPicker } from './BrandsPicker'

type Related = Pick<Brand, 'id' | 'name'>

interface Props {
  value: Related[]
  onChange: (value: Related[]) => void
}

/** The brands that go with a record, with the picker that adds some. */
export function RelatedBrands({ value, onChange }: Props) {
  const [isPicking, setIsPicking] = useState(false)

  return (
    <>
      <RelatedRecords
        title="Related Brands"
        value={value}
        onChange={onChange}
        onAdd={() => setIsPicking(true)}
      />
      <BrandsPicker
        isVisible={isPicking}
        title="Related Brands"
        taken={value}
        onAdd={brands => {
          onChange([...value, ...brands])
          setIsPicking(false)
        }}
        onCancel={() => setIsPicking(false)}
      />
    </>
  )
}
