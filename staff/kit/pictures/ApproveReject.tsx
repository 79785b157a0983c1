import type { ReactNode } from 'react'

interface Props {
  isLoading: boolean
  reject: () => void
  approve: () => void
  /** Stands between the buttons, which then show only their icons. */
  children?: ReactNode
}

/** The bar at the foot of a screen that ends with a decision. */
export const ApproveReject = (_props: Props) => null
