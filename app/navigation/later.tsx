import { useEffect, useState } from 'react'
import { Loader } from '#/ui/Loader'

type Stacks = typeof import('./laterStacks')

let loaded: Stacks | undefined

export const loadLaterStacks = async () => {
  loaded ??= await import('./laterStacks')
  return loaded
}

/**
 * Stands for a navigator whose code comes after the start. React's own `lazy` remembers a failed load; here "Try
 * again" asks anew.
 */
export const later = (name: keyof Stacks) => () => <LaterStack name={name} />

function LaterStack({ name }: { name: keyof Stacks }) {
  const [stacks, setStacks] = useState(loaded)
  const [failure, setFailure] = useState<{ error: unknown }>()

  useEffect(() => {
    loadLaterStacks().then(setStacks, error => setFailure({ error }))
  }, [])

  if (failure) throw failure.error
  const Stack = stacks?.[name]
  return Stack ? <Stack /> : <Loader />
}
