import { useEffect, useEffectEvent, useState } from 'react'
import type { Id } from '#/app/ids'

/**
 * What `ask` finds for the id, asked again for each new one. Gives nothing while the answer is on its way, and
 * `nothing` if it fails. One that comes too late is dropped.
 */
export const useLookUp = <Found>(
  id: Id | null | undefined,
  ask: (id: Id) => Promise<Found>,
  nothing: Found,
) => {
  const [answer, setAnswer] = useState<{ id: Id; found: Found }>()

  const lookUp = useEffectEvent((asked: Id) => ask(asked).catch(() => nothing))
  useEffect(() => {
    if (!id) return
    let isWanted = true
    lookUp(id).then(found => isWanted && setAnswer({ id, found }))
    return () => {
      isWanted = false
    }
  }, [id])

  return answer?.id === id ? answer?.found : undefined
}
