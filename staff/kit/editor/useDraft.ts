import { useState } from 'react'
import { isDeepEqual } from '#/app/isDeepEqual'
import { useKeepUnsaved } from './useKeepUnsaved'

/** What an editor holds of its record until it is saved. */
export const useDraft = <Draft extends object>(start: () => Draft) => {
  const [{ draft, loaded }, setState] = useState(() => {
    const record = start()
    return { draft: record, loaded: record }
  })
  const isChanged = !isDeepEqual(draft, loaded)
  useKeepUnsaved(isChanged)

  const change = (changes: Partial<Draft>) =>
    setState(held => ({ ...held, draft: { ...held.draft, ...changes } }))
  /** For what nobody has typed: the rest of the record once it is loaded, or the next record. */
  const renew = (changes: Partial<Draft>) =>
    setState(held => {
      const record = { ...held.draft, ...changes }
      return { draft: record, loaded: record }
    })
  /** Props for the field of one value. */
  const field = <Name extends keyof Draft>(name: Name) => ({
    value: draft[name],
    onChange: (value: Draft[Name]) => change({ [name]: value } as unknown as Partial<Draft>),
  })

  return { draft, loaded, isChanged, change, renew, field }
}
