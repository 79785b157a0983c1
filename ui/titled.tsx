import type { ReactNode } from 'react'
import { CustomHeader } from './CustomHeader'

/** Options of a route that stands under the shared header, which may hold a button of the route's own. */
export const titled = (title?: string, button?: ReactNode) => ({
  headerShown: true,
  header: () => <CustomHeader title={title}>{button}</CustomHeader>,
})
