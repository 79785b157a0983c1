import { useState } from 'react'

/** What an editor holds of a record until it is saved. What people change lies over the record, which may come later. */
export const useDraft = <Draft extends object>(record: Draft) => {
  const [changes, setChanges] = useState<Partial<Draft>>({})
  const draft: Draft = { ...record, ...changes }
  const change = (more: Partial<Draft>) => setChanges(held => ({ ...held, ...more }))
  /** What the field of one value takes. */
  const field = <Name extends keyof Draft>(name: Name) => ({
    value: draft[name],
    onChange: (value: Draft[Name]) => change({ [name]: value } as unknown as Partial<Draft>),
  })
  return { draft, change, field, undo: () => setChanges({}) }
}
