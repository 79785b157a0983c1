import { useEffect, useRef } from 'react'

/** Goes into a button that gets the keyboard focus once it appears, so that Enter presses it. */
export function TakeFocus() {
  const place = useRef<HTMLSpanElement>(null)
  useEffect(() => place.current?.parentElement?.focus({ preventScroll: true }), [])
  return <span ref={place} hidden />
}
