import { useState } from 'react'
import { View } from 'react-native'
import { SearchIcon } from '#/ui/icons'
import { ErrorText } from '#/ui/inputs/ErrorText'
import { FIELD_GAP } from '#/ui/inputs/fieldGap'
import { InputOutline } from '#/ui/inputs/InputOutline'
import { PhoneInput } from '#/ui/inputs/PhoneInput'
import { UserProfile } from '#/ui/inputs/UserProfile'
import { usePhoneNumber } from '#/ui/inputs/usePhoneNumber'
import { useZipCodeInput } from '#/ui/inputs/useZipCodeInput'
import { ZipCodeInput } from '#/ui/inputs/ZipCodeInput'
import { Text } from '#/ui/Text'
import { Page } from './Page'

const Inputs = () => (
  <Page style={{ gap: FIELD_GAP }}>
    <InputOutline placeholder="Empty" />
    <InputOutline placeholder="Filled" initialValue="Green Valley" />
    <InputOutline placeholder="Read only" initialValue="Green Valley" editable={false} />
    <InputOutline placeholder="Wrong" initialValue="ann@" error="Please enter a valid email address" />
    <InputOutline placeholder="Email" initialValue="ann@example.com" infoAssistiveText="Verified" />
    <InputOutline placeholder="With an icon" trailingIcon={() => <SearchIcon size={24} />} />
    <InputOutline placeholder="Code" characterCount={5} assistiveText="Five digits" />
    <ErrorText data="Email or password was not recognized. Please try again." />
  </Page>
)

interface Contact {
  phone?: string
  zipCode?: string
  phoneError?: string
  zipCodeError?: string
}

function ContactFields({ phone, zipCode, phoneError, zipCodeError }: Contact) {
  const { phoneNumberRef } = usePhoneNumber()
  const { zipCodeRef, zipCountryRef } = useZipCodeInput()
  return (
    <View style={{ gap: FIELD_GAP }}>
      <ZipCodeInput
        ref={zipCodeRef}
        zipCountryRef={zipCountryRef}
        initialValue={zipCode}
        error={zipCodeError}
        assistiveText="Optional"
      />
      <PhoneInput ref={phoneNumberRef} initialValue={phone} error={phoneError} assistiveText="Optional" />
    </View>
  )
}

const PhoneAndPostalCode = () => (
  <Page style={{ gap: FIELD_GAP }}>
    <ContactFields />
    <ContactFields phone="+14165550123" zipCode="K1A 0B1" />
    <ContactFields
      phone="+1416555"
      phoneError="Invalid phone number"
      zipCode="K1A"
      zipCodeError="Invalid zip code"
    />
  </Page>
)

function SignUp() {
  const [submitted, setSubmitted] = useState('')
  return (
    <Page>
      <UserProfile
        withPassword
        verificationRequired
        submitButtonText="Get started"
        submitHandler={values => setSubmitted(JSON.stringify(values))}
      />
      <Text>{submitted}</Text>
    </Page>
  )
}

const ann = {
  firstname: 'Ann',
  lastname: 'Field',
  email: 'ann@example.com',
  zipcode: '90210',
  phoneNumber: '+12015550123',
  deviceType: 'ios',
}

const UserEditor = () => (
  <Page>
    <UserProfile
      allOptional
      shouldShowResetPasswordLink
      profile={ann}
      submitButtonText="Update User"
      loading
      error="Something went wrong"
      submitHandler={() => {}}
    />
  </Page>
)

export const inputs = {
  Inputs,
  'Phone and postal code': PhoneAndPostalCode,
  'Sign-up form': SignUp,
  'User editor form': UserEditor,
}
