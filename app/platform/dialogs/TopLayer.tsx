import type { ReactNode } from 'react'
import { FullWindowOverlay } from 'react-native-screens'

export interface TopLayerProps {
  /** Whether there is anything to see. */
  isInUse: boolean
  children: ReactNode
}

/** Shows its content above everything, even modals. On iOS a modal covers every layer that is older. */
export const TopLayer = ({ isInUse, children }: TopLayerProps) =>
  // VoiceOver must not take it for a dialog that closes off the app.
  isInUse && (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>
  )
