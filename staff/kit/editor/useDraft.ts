import { useState } from 'react'

/** What an editor holds of its record until it is saved. */
export const useDraft = <Draft extends object>(start: () => Draft) => {
  const [draft, setDraft] = useState(start)
  const change = (changes: Partial<Draft>) => setDraft(held => ({ ...held, ...changes }))
  /** Props for the field of one value. */
  const field = <Name extends keyof Draft>(name: Name) => ({
    value: draft[name],
    onChange: (value: Draft[Name]) => setDraft(held => ({ ...held, [name]: value })),
  })
  return { draft, change, field }
}
