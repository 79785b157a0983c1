import { emailRegex } from './emailRegex'
import { useInputOutline } from './useInputOutline'
import { useNames } from './useNames'
import { usePasswordForm } from './usePasswordForm'
import { usePhoneNumber } from './usePhoneNumber'
import { useZipCodeInput } from './useZipCodeInput'

/** What the form hands over: every text as it was typed. */
export interface UserProfileFormValues {
  firstname: string
  lastname: string
  /** The form asks for no birth date. */
  birthDate: null
  /** Empty, "+" or "+1" when no number was typed. */
  phoneNumber?: string
  email: string
  zipcode: string
  password?: string
}

interface Options {
  /** Checks only the e-mail, and that only if there is one. */
  allOptional?: boolean
  withPassword?: boolean
  loading?: boolean
  submitHandler: (values: UserProfileFormValues) => unknown
}

export function useUserProfile({ allOptional, withPassword, loading, submitHandler }: Options) {
  const { checkInvalidNames, ...names } = useNames()
  const email = useInputOutline()
  const { checkInvalidPasswords, ...passwordForm } = usePasswordForm()
  const { checkInvalidZipCode, ...zipCode } = useZipCodeInput()
  const { validatePhoneNumber, phoneNumberRef, phoneError, setPhoneError } = usePhoneNumber()

  const isValidEmail = (address: string) => {
    const isValid = emailRegex.test(address) || Boolean(allOptional && !address)
    if (!isValid) email.setInputError('Please enter a valid email address')
    return isValid
  }

  /** Runs every check, so that one press shows all that is wrong. */
  const areValid = (values: UserProfileFormValues) => {
    if (allOptional) return isValidEmail(values.email)
    const verdicts = [
      !checkInvalidNames(),
      !checkInvalidZipCode(),
      isValidEmail(values.email),
      validatePhoneNumber(values.phoneNumber ?? ''),
      !withPassword || !checkInvalidPasswords(),
    ]
    return verdicts.every(Boolean)
  }

  const handleSubmit = async () => {
    const firstnameInput = names.firstname.inputRef.current
    const lastnameInput = names.lastname.inputRef.current
    const emailInput = email.inputRef.current
    const zipCodeInput = zipCode.zipCodeRef.current
    const passwordInput = passwordForm.passwordRef.current
    const confirmPasswordInput = passwordForm.confirmPasswordRef.current
    if (!firstnameInput || !lastnameInput || !emailInput || !zipCodeInput) return
    if (withPassword && (!passwordInput || !confirmPasswordInput)) return

    const values: UserProfileFormValues = {
      firstname: firstnameInput.getValue(),
      lastname: lastnameInput.getValue(),
      birthDate: null,
      phoneNumber: phoneNumberRef.current?.getValue(),
      email: emailInput.getValue(),
      zipcode: zipCodeInput.getValue(),
      password: passwordInput?.getValue(),
    }
    for (const input of [
      firstnameInput,
      emailInput,
      passwordInput,
      confirmPasswordInput,
      phoneNumberRef.current,
    ]) {
      input?.blur()
    }
    if (areValid(values)) await submitHandler(values)
  }

  return {
    names,
    emailRef: email.inputRef,
    emailError: email.inputError,
    setEmailError: email.setInputError,
    ...passwordForm,
    ...zipCode,
    phoneNumberRef,
    phoneError,
    setPhoneError,
    handleSubmit,
    loading,
  }
}
