import type { CSSProperties } from 'react'
import { createPortal } from 'react-dom'
import type { TopLayerProps } from './TopLayer'

export type { TopLayerProps } from './TopLayer'

/** Always mounted: screen readers announce changes only within elements that they already know. */
export function TopLayer({ children }: TopLayerProps) {
  return createPortal(<div style={layer}>{children}</div>, document.body)
}

const layer: CSSProperties = {
  position: 'fixed',
  inset: 0,
  zIndex: 10000,
  display: 'flex',
  pointerEvents: 'none',
}
