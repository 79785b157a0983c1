import { useEffect, useRef } from 'react'

const TYPING_PAUSE = 300
const MIN_LENGTH = 3

/** Searches once typing rests, for a text that is long enough. Each new text ends the search that still waits. */
export const useTypedSearch = (search: (text: string) => void) => {
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined)
  const stop = () => clearTimeout(pause.current)
  useEffect(() => () => clearTimeout(pause.current), [])

  const type = (text: string) => {
    stop()
    if (text.length >= MIN_LENGTH) pause.current = setTimeout(() => search(text), TYPING_PAUSE)
  }
  return { type, stop }
}
