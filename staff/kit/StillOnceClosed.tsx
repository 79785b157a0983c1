import { memo, type ReactNode } from 'react'

/** Keeps showing the dialog's last content while it fades out. */
export const StillOnceClosed = memo(
  ({ children }: { isVisible: boolean; children: ReactNode }) => children,
  (_shown, { isVisible }) => !isVisible,
)
