import { useRef } from 'react'

/** Wraps press handlers of one screen: while one of them is at work, another press does nothing. */
export const useOnePress = () => {
  const isAtWork = useRef(false)

  return (handlePress: () => Promise<void>) => async () => {
    if (isAtWork.current) return
    isAtWork.current = true
    try {
      await handlePress()
    } finally {
      isAtWork.current = false
    }
  }
}
