import { createContext } from 'react'

/**
 * Whether people are at work in an editor's form: neither while it waits for the server, nor once it is done. What
 * comes up by itself, such as texts that were read from a photo, heeds it.
 */
export const FormIsOpen = createContext(true)
