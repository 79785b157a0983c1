import { useState } from 'react'
import { Keyboard } from 'react-native'
import { Metrics } from '#/app/theme'
import { BottomSheetModalComponent } from '#/ui/BottomSheetModalComponent'
import { FacetItems } from './FacetItems'
import { ALLERGENS, type MappedAggregation } from './facets'

const SNAP_POINTS = [Math.min(0.7 * Metrics.screenHeight, 610)]

interface Props {
  /** The facet that is open. */
  facet?: MappedAggregation
  /** Called after the sheet has closed, whatever closed it. */
  onClose: () => void
  /** Called with the facet and its new ticks. */
  onApply: (facet: MappedAggregation) => void
}

/** A sheet with the items of one facet to tick. Chips and search field above it stay in use. */
export function Facets({ facet, onClose, onApply }: Props) {
  // Keeps showing the last facet while the sheet closes. Each opening starts with the ticks of its facet.
  const [shown, setShown] = useState({ facet, turn: 0 })
  if (facet && facet !== shown.facet) setShown({ facet, turn: shown.turn + 1 })
  if (!shown.facet) return null

  const { type } = shown.facet
  return (
    <BottomSheetModalComponent
      isVisible={facet !== undefined}
      snapPoints={SNAP_POINTS}
      title={type === ALLERGENS ? `Filter out ${type}` : `Filter by ${type}`}
      withBackdrop={false}
      onCrossPress={() => (Keyboard.isVisible() ? Keyboard.dismiss() : onClose())}
      onModalDismiss={onClose}
    >
      <FacetItems key={shown.turn} facet={shown.facet} onApply={onApply} />
    </BottomSheetModalComponent>
  )
}
