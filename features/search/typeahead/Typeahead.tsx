import type { TovinStatusReview } from '#/app/statuses'

interface Props {
  /** Suggestions come from products of these; none for all. */
  approvalStatuses: TovinStatusReview[]
  onSubmit: (term: string) => void
  /** The field has the focus. */
  onFocus: () => void
}

/** The search field of the tab, with suggestions while people type. */
export function Typeahead(_props: Props) {
  return null
}
