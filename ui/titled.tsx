import type { ReactNode } from 'react'
import { CustomHeader } from './CustomHeader'

/** Options of a route with the shared header, which may hold a button for that route. */
export const titled = (title?: string, button?: ReactNode) => ({
  headerShown: true,
  header: () => <CustomHeader title={title}>{button}</CustomHeader>,
})
