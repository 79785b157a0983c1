import type { MappedAggregation } from './facets'

interface Props {
  /** The one that is open. */
  facet?: MappedAggregation
  /** After the sheet has closed, whatever closed it. */
  onClose: () => void
  /** Takes the facet with its new ticks. */
  onApply: (facet: MappedAggregation) => void
}

/** A sheet with the items of one facet to tick. Chips and search field above it stay in use. */
export function Facets(_props: Props) {
  return null
}
