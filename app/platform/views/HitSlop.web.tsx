import type { MouseEvent } from 'react'
import type { Insets } from 'react-native'
import type { HitSlopProps } from './HitSlop'

const AREA = 'hit-slop'

/** Widens the touch area of the button around it: the browser's toolkit leaves `hitSlop` out. */
export function HitSlop({ size }: HitSlopProps) {
  if (!size) return null
  const beyond = (side: keyof Insets) => -(typeof size === 'number' ? size : (size[side] ?? 0))
  const [top, right, bottom, left] = [beyond('top'), beyond('right'), beyond('bottom'), beyond('left')]
  return (
    <div
      aria-hidden
      className={AREA}
      onClick={leaveToNeighbour}
      style={{ position: 'absolute', top, right, bottom, left }}
    />
  )
}

/** Where it covers another button, that one gets the press. A tile or row around this button does not. */
const leaveToNeighbour = (event: MouseEvent<HTMLElement>) => {
  const button = event.currentTarget.parentElement
  const covered = document
    .elementsFromPoint(event.clientX, event.clientY)
    .find(element => element.className !== AREA)
  const neighbour = covered?.closest<HTMLElement>('a, button, [tabindex="0"]')
  if (!button || !neighbour || isAround(neighbour, button)) return
  event.stopPropagation()
  neighbour.click()
}

const isAround = (element: Element, button: Element) => {
  const outer = element.getBoundingClientRect()
  const { left, right, top, bottom } = button.getBoundingClientRect()
  return outer.left <= left && outer.right >= right && outer.top <= top && outer.bottom >= bottom
}
