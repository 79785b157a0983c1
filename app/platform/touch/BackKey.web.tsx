import { useEffect, useEffectEvent } from 'react'
import type { BackKeyProps } from './BackKey'

/** The Escape key belongs to the one that opened last. */
const opened: object[] = []

export function BackKey({ onEscape }: BackKeyProps) {
  const press = useEffectEvent((event: KeyboardEvent) => {
    // A dialog above takes the key for itself.
    const hasDialog = document.querySelector('[aria-modal=true]') !== null
    if (event.key === 'Escape' && !event.isComposing && !hasDialog) onEscape?.()
  })
  const isWanted = onEscape !== undefined
  useEffect(() => {
    if (!isWanted) return
    const own = {}
    opened.push(own)
    const listen = (event: KeyboardEvent) => {
      if (opened.at(-1) === own) press(event)
    }
    // Captures the key, because text fields do not pass theirs on.
    document.addEventListener('keydown', listen, { capture: true })
    return () => {
      opened.splice(opened.indexOf(own), 1)
      document.removeEventListener('keydown', listen, { capture: true })
    }
  }, [isWanted])
  return null
}
