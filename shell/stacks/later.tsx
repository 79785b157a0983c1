import { type ComponentType, createElement, useEffect, useState } from 'react'
import { useInternetContext } from '#/app/navigation/InternetProvider'
import { Loader } from '#/ui/Loader'
import { PlainScreen } from './PlainScreen'

type Code = typeof import('./laterCode')

let source: () => Promise<Code>
let loaded: Code | undefined

/** Called at the start. Importing the later code here would be circular, as it uses this file too. */
export const setLaterCode = (load: typeof source) => {
  source = load
}

export const loadLaterCode = async () => {
  loaded ??= await source()
  return loaded
}

const standIns = new Map<keyof Code, ComponentType<object>>()

/**
 * Stands in for a component of `laterCode.ts` until the browser has loaded its code. React's own `lazy`
 * remembers a failed load; here "Try again" loads the code again.
 */
export const later = <Name extends keyof Code>(name: Name) => {
  const standIn = standIns.get(name) ?? (props => <Later name={name} props={props} />)
  standIns.set(name, standIn)
  return standIn as Code[Name]
}

function Later({ name, props }: { name: keyof Code; props: object }) {
  const { isConnected } = useInternetContext()
  const [code, setCode] = useState(loaded)
  const [failure, setFailure] = useState<{ error: unknown }>()

  // Shows no failure without a connection: the code is loaded again when the connection returns.
  useEffect(() => {
    loadLaterCode().then(setCode, error => {
      if (isConnected !== false) setFailure({ error })
    })
  }, [isConnected])

  if (failure) throw failure.error
  if (code) return createElement(code[name] as ComponentType<object>, props)
  return isConnected === false ? (
    <PlainScreen>
      <Loader />
    </PlainScreen>
  ) : (
    <Loader />
  )
}
