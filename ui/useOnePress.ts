import { useRef } from 'react'

/** Wraps press handlers of one screen: while one of them is at work, another press does nothing. */
export const useOnePress = () => {
  const isAtWork = useRef(false)

  return <Details extends unknown[]>(handlePress: (...details: Details) => Promise<void>) =>
    async (...details: Details) => {
      if (isAtWork.current) return
      isAtWork.current = true
      try {
        await handlePress(...details)
      } finally {
        isAtWork.current = false
      }
    }
}
