import { InputOutline } from './InputOutline'
import type { useNames } from './useNames'

interface Props {
  names: Pick<ReturnType<typeof useNames>, 'firstname' | 'lastname'>
  /** Whose names the fields start with. */
  profile?: { firstname?: string | null; lastname?: string | null }
  /** Gets the text, or nothing when people enter a field. */
  onChangeText?: (text?: string) => void
}

/** First and last name: two fields for a form that sets the gap between its fields. */
export const NameInputs = ({ names: { firstname, lastname }, profile, onChangeText }: Props) => (
  <>
    <InputOutline
      ref={firstname.inputRef}
      placeholder="First Name"
      initialValue={profile?.firstname}
      error={firstname.inputError}
      onChangeText={text => {
        firstname.setInputError(undefined)
        onChangeText?.(text)
      }}
      autoCorrect={false}
      autoCapitalize="words"
      autoComplete="given-name"
    />
    <InputOutline
      ref={lastname.inputRef}
      placeholder="Last Name"
      initialValue={profile?.lastname}
      error={lastname.inputError}
      onChangeText={text => {
        lastname.setInputError(undefined)
        onChangeText?.(text)
      }}
      autoCorrect={false}
      autoCapitalize="words"
      autoComplete="family-name"
    />
  </>
)
