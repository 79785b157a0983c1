import { useRef, useState } from 'react'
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
  const sent = useRef<Draft[]>([])

  const change = (changes: Partial<Draft>) =>
    setState(held => ({ ...held, draft: { ...held.draft, ...changes } }))
  /** For what nobody has typed: the rest of the record once it is loaded, or the next record. */
  const renew = (changes: Partial<Draft>) => {
    sent.current = []
    setState(held => {
      const record = { ...held.draft, ...changes }
      return { draft: record, loaded: record }
    })
  }
  /** Props for the field of one value. */
  const field = <Name extends keyof Draft>(name: Name) => ({
    value: draft[name],
    onChange: (value: Draft[Name]) => change({ [name]: value } as unknown as Partial<Draft>),
  })

  /**
   * What a save sends: the latest record with what people have changed since they opened it, which `merge` lays over it.
   * An earlier save may have arrived although its answer got lost. So what differs from any of them counts as changed too,
   * even if it is back as it was.
   */
  const mergeInto = (latest: Draft, merge: (before: Draft, draft: Draft, latest: Draft) => Draft) => {
    const merged = [loaded, ...sent.current].reduce((held, before) => merge(before, draft, held), latest)
    sent.current.push(draft)
    return merged
  }

  return { draft, loaded, isChanged, change, renew, field, mergeInto }
}
