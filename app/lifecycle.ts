import { useEffect, useRef } from 'react'

/** Calls the function of the first render, once. */
export const useOnComponentDidMount = (onMount: () => unknown) => {
  const latest = useRef(onMount)
  useEffect(() => {
    latest.current()
  }, [])
}
