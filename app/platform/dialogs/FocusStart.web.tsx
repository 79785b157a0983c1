import { useEffect, useRef, useState } from 'react'

/**
 * Goes first into anything that opens over a page but is no dialog, and in place of a button that is still loading. It
 * takes the keyboard focus, which would stay behind, and returns it to the button that opened it.
 */
export function FocusStart() {
  const place = useRef<HTMLSpanElement>(null)
  const [opener] = useState(() => document.activeElement)

  useEffect(() => {
    // A text field that wants the focus has it by now.
    if (document.activeElement === opener) place.current?.focus({ preventScroll: true })
    return () => {
      if (document.activeElement === document.body && opener instanceof HTMLElement)
        opener.focus({ preventScroll: true })
    }
  }, [opener])

  return <span ref={place} tabIndex={-1} style={{ outline: 'none' }} />
}
