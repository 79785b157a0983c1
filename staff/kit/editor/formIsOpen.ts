import { createContext } from 'react'

/**
 * Whether people can work in an editor's form: neither while it waits for the server, nor once it is done. Dialogs
 * that open by themselves, such as the one with texts from a photo, wait for it.
 */
export const FormIsOpen = createContext(true)
