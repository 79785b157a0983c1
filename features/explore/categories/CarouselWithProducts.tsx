import type { ReactNode } from 'react'

interface Props {
  children: ReactNode
  itemsLength: number
}

/** Tiles in a row that scrolls, three of them in view, with an arrow at each end. */
export function CarouselWithProducts(_props: Props) {
  return null
}
