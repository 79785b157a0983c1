import { nameFault } from './nameFault'
import { useInputOutline } from './useInputOutline'

/** The two name fields of a form, drawn by `NameInputs`. */
export function useNames() {
  const firstname = useInputOutline()
  const lastname = useInputOutline()

  /** Shows what is wrong with either name. True if anything is. */
  const checkInvalidNames = () => {
    const firstnameFault = nameFault('First name', firstname.inputRef.current?.getValue() ?? '')
    const lastnameFault = nameFault('Last name', lastname.inputRef.current?.getValue() ?? '')
    firstname.setInputError(firstnameFault)
    lastname.setInputError(lastnameFault)
    return Boolean(firstnameFault || lastnameFault)
  }

  return { firstname, lastname, checkInvalidNames }
}
