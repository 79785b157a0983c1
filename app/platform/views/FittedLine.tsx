import type { ReactNode } from 'react'

/** On phones `adjustsFontSizeToFit` shrinks a text that is too long for its line. */
export const FittedLine = ({ children }: { children: ReactNode }) => children
