import { useState } from 'react'
import { SearchRow } from '#/ui/SearchRow'

export interface SearchProps {
  placeholder?: string
  /** The text by which the list is searched when its screen opens. */
  initialInput?: string
  /** Each typed text. The list decides when it searches. */
  handleChange: (text: string) => void
  /** The search has ended: it was cancelled, or its text deleted. */
  handleSearchCancel: () => void
}

/** The search field of the staff's lists. */
export function SearchForm({
  placeholder = 'Search for products',
  initialInput = '',
  handleChange,
  handleSearchCancel,
}: SearchProps) {
  const [text, setText] = useState(initialInput)
  const [isActive, setIsActive] = useState(initialInput !== '')

  const change = (typed: string) => {
    setText(typed)
    if (text && !typed) handleSearchCancel()
  }

  return (
    <SearchRow
      placeholder={placeholder}
      text={text}
      isActive={isActive}
      onFocus={() => setIsActive(true)}
      onChangeText={change}
      onSearch={typed => typed && handleChange(typed)}
      onCancel={() => {
        change('')
        setIsActive(false)
      }}
    />
  )
}
