import { useEffect, useRef } from 'react'

/** Tells after a wait whether the component is still there to take what came. */
export const useIsMounted = () => {
  const isMounted = useRef(false)
  useEffect(() => {
    isMounted.current = true
    return () => {
      isMounted.current = false
    }
  }, [])
  return () => isMounted.current
}
