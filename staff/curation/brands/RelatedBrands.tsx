import type { Brand } from '#/features/explore/brands/brands'

type Related = Pick<Brand, 'id' | 'name'>

interface Props {
  value: Related[]
  onChange: (value: Related[]) => void
}

/** The brands that go with a record, with the picker that adds some. */
export const RelatedBrands = (_props: Props) => null
