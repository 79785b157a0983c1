import { useEffect, useRef } from 'react'

/** Tells whether the component is still mounted when an answer arrives. */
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
