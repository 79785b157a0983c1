import { useEffect, useEffectEvent } from 'react'
import type { BackKeyProps } from './BackKey'

export function BackKey({ onEscape }: BackKeyProps) {
  const press = useEffectEvent((event: KeyboardEvent) => {
    // A dialog above takes the key for itself.
    const isInDialog = event.target instanceof Element && event.target.closest('[aria-modal=true]')
    if (event.key === 'Escape' && !event.isComposing && !isInDialog) onEscape()
  })
  useEffect(() => {
    // Text fields keep their keys to themselves.
    document.addEventListener('keydown', press, { capture: true })
    return () => document.removeEventListener('keydown', press, { capture: true })
  }, [])
  return null
}
