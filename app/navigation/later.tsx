import { useEffect, useState } from 'react'
import { Loader } from '#/ui/Loader'
import { useInternetContext } from './InternetProvider'
import { PlainScreen } from './PlainScreen'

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
  const { isConnected } = useInternetContext()
  const [stacks, setStacks] = useState(loaded)
  const [failure, setFailure] = useState<{ error: unknown }>()

  // Without a connection a failure says nothing new: the code is asked for again when it returns.
  useEffect(() => {
    loadLaterStacks().then(setStacks, error => {
      if (isConnected !== false) setFailure({ error })
    })
  }, [isConnected])

  if (failure) throw failure.error
  const Stack = stacks?.[name]
  if (Stack) return <Stack />
  return isConnected === false ? (
    <PlainScreen>
      <Loader />
    </PlainScreen>
  ) : (
    <Loader />
  )
}
