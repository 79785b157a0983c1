import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useAwaited } from '#/staff/kit/editor/coverForm'
import type { ProductDraft } from '#/staff/kit/editor/productDraft'
import { swapPhotos } from '#/staff/kit/editor/productForm'
import { SwitchComponent } from '#/ui/SwitchComponent'
import { Toast } from '#/ui/Toast'

interface Props {
  draft: ProductDraft
  change: (changes: Partial<ProductDraft>) => void
}

/** The switch that gives each of the two photos the other's place. It floats over them. */
export function ImageSwap({ draft, change }: Props) {
  const awaited = useAwaited()
  /** Kept while the switch is off. */
  const [copies, setCopies] = useState(draft.swappedCopies)
  const turnOn = awaited(async () => {
    try {
      const swapped = await swapPhotos(draft, copies)
      setCopies({ ...copies, ...swapped.swappedCopies })
      change(swapped)
    } catch {
      Toast('The photo could not be read')
    }
  })

  return (
    <SwitchComponent
      label="Swap"
      value={draft.isSwapImages}
      onChange={isOn => (isOn ? turnOn() : change({ isSwapImages: false, swappedCopies: {} }))}
      containerStyle={styles.place}
    />
  )
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 10,
    left: 15,
    gap: 8,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 20,
  },
})
