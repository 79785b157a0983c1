import { memo, type ReactNode } from 'react'

/** The owner of a dialog begins anew at once. People see the dialog as they left it until it is gone. */
export const StillOnceClosed = memo(
  ({ children }: { isVisible: boolean; children: ReactNode }) => children,
  (_shown, { isVisible }) => !isVisible,
)
