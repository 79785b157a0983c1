import type { Id } from '#/app/ids'
import type { Brand } from '#/features/explore/brands/brands'
import { Picker } from '#/staff/kit/pickers/Picker'
import { useBrandSearch } from '#/staff/kit/pickers/useBrandSearch'

interface Props {
  isVisible: boolean
  title: string
  /** Brands that were chosen before. */
  taken: { id: Id }[]
  onAdd: (brands: Pick<Brand, 'id' | 'name'>[]) => void
  onCancel: () => void
}

/** Searches the catalogue for brands, of which people can pick several. */
export function BrandsPicker({ isVisible, title, taken, onAdd, onCancel }: Props) {
  const { text, setText, brands, isFetching, empty, end } = useBrandSearch(isVisible)

  return (
    <Picker
      isVisible={isVisible}
      title={title}
      taken={taken}
      onCancel={() => {
        onCancel()
        end()
      }}
      onAdd={picks => {
        onAdd(picks.map(({ id, name }) => ({ id, name })))
        setText('')
      }}
      text={text}
      onChangeText={setText}
      items={brands.map(({ id, originalId = id, name, image }) => ({ id: originalId, name, image }))}
      isFetching={isFetching}
      rowOf={({ name, image }) => ({ name, image, withImage: Boolean(image) })}
      empty={empty}
    />
  )
}
