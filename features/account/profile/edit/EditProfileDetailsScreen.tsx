import { Fragment, useRef } from 'react'
import { PhoneInput } from '#/ui/inputs/PhoneInput'
import { usePhoneNumber } from '#/ui/inputs/usePhoneNumber'
import { useZipCodeInput } from '#/ui/inputs/useZipCodeInput'
import { ZipCodeInput } from '#/ui/inputs/ZipCodeInput'
import { AccountEditor } from './AccountEditor'
import { BirthDatePicker } from './BirthDatePicker'
import { useUpdateProfile } from './useUpdateProfile'

export function EditProfileDetailsScreen() {
  const { profile, isFetching, ...form } = useEditProfileDetails()

  return (
    <AccountEditor
      title="Additional Details"
      isFetching={isFetching}
      loading={form.loading}
      error={form.error}
      onSave={form.save}
    >
      {/* The fields read their first values only once, so the key renews them when the details have come. */}
      <Fragment key={String(profile.found)}>
        <ZipCodeInput
          ref={form.zipCodeRef}
          zipCountryRef={form.zipCountryRef}
          initialValue={profile.zipcode}
          error={form.zipCodeError}
          onChangeText={() => form.setZipCodeError(undefined)}
          assistiveText="Optional"
        />
        <PhoneInput
          ref={form.phoneNumberRef}
          initialValue={profile.phoneNumber}
          error={form.phoneError}
          onChangeText={() => form.setPhoneError(undefined)}
          assistiveText="Optional"
        />
        <BirthDatePicker
          birthDateRef={form.birthDateRef}
          initialValue={profile.birthDate}
          onPress={form.closeKeyboard}
          assistiveText="Optional"
        />
      </Fragment>
    </AccountEditor>
  )
}

const useEditProfileDetails = () => {
  const { updateProfile, updatingProfile, error, profile, isFetching } = useUpdateProfile()
  const { checkInvalidZipCode, ...zipCode } = useZipCodeInput()
  const { phoneNumberRef, phoneError, setPhoneError, validatePhoneNumber } = usePhoneNumber()
  /** The date that was confirmed during this visit. */
  const birthDateRef = useRef<Date>(null)

  const save = async () => {
    const zipcode = zipCode.zipCodeRef.current?.getValue()
    if (zipcode === undefined) return
    const phoneNumber = phoneNumberRef.current?.getValue()
    phoneNumberRef.current?.blur()

    const isZipCodeInvalid = checkInvalidZipCode()
    const isPhoneNumberValid = validatePhoneNumber(phoneNumber ?? '')
    if (isZipCodeInvalid || !isPhoneNumberValid) return
    await updateProfile({ birthDate: birthDateRef.current?.toISOString(), phoneNumber, zipcode })
  }

  const closeKeyboard = () => {
    zipCode.zipCodeRef.current?.blur()
    phoneNumberRef.current?.blur()
  }

  return {
    ...zipCode,
    phoneNumberRef,
    phoneError,
    setPhoneError,
    birthDateRef,
    save,
    closeKeyboard,
    loading: updatingProfile,
    error,
    profile,
    isFetching,
  }
}
