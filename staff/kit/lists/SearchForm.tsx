import { SearchRow } from '#/ui/SearchRow'

export interface SearchProps {
  placeholder?: string
  text: string
  /** Gets each typed text. The list decides when it searches. */
  onChangeText: (text: string) => void
  /** The search has ended: it was cancelled, or its text deleted. */
  onCancel: () => void
}

/** The search field of the staff's lists. */
export const SearchForm = ({
  placeholder = 'Search for products',
  text,
  onChangeText,
  onCancel,
}: SearchProps) => (
  <SearchRow
    placeholder={placeholder}
    text={text}
    isActive={text !== ''}
    onChangeText={typed => (typed ? onChangeText(typed) : onCancel())}
    onCancel={onCancel}
  />
)
