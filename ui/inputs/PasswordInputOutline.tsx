import { type Ref, useState } from 'react'
import { Pressable } from 'react-native'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { makeIcon } from '#/ui/icons/makeIcon'
import { InputOutline } from './InputOutline'
import type { InputOutlineHandle } from './useOutlinedField'

interface Props {
  ref?: Ref<InputOutlineHandle>
  placeholder?: string
  passwordError?: string
  onChangeText?: (text?: string) => void
  /** Tells password managers whether to fill in a password or to offer a new one. */
  autoComplete?: 'current-password' | 'new-password'
}

/** A password, masked until the eye is pressed. */
export function PasswordInputOutline({
  ref,
  placeholder,
  passwordError,
  onChangeText,
  autoComplete = 'current-password',
}: Props) {
  const [isVisible, setIsVisible] = useState(false)

  return (
    <InputOutline
      ref={ref}
      placeholder={placeholder || 'Password'}
      error={passwordError}
      onChangeText={onChangeText}
      autoCorrect={false}
      autoCapitalize="none"
      autoComplete={autoComplete}
      textContentType="password"
      secureTextEntry={!isVisible}
      clearButtonMode="never"
      trailingIcon={() => (
        <Pressable
          role="button"
          aria-label={isVisible ? 'Hide password' : 'Show password'}
          hitSlop={HIT_SLOP_ALL_DIRECTIONS}
          onPress={() => setIsVisible(!isVisible)}
        >
          {isVisible ? <EyeOpen /> : <EyeClosed />}
        </Pressable>
      )}
    />
  )
}

const EyeOpen = makeIcon({
  width: 24,
  height: 24,
  viewBox: '0 0 24 24',
  color: 'midnightCharcoal',
  lines: [
    {
      d: 'M2.4 12C4.4 8 7.9 5.4 12 5.4S19.6 8 21.6 12C19.6 16 16.1 18.6 12 18.6S4.4 16 2.4 12Z',
      opacity: 0.6,
    },
    'M15.2 12A3.2 3.2 0 1 1 8.8 12A3.2 3.2 0 1 1 15.2 12Z',
  ],
  lineWidth: 1.5,
})

const EyeClosed = makeIcon({
  width: 24,
  height: 24,
  viewBox: '0 0 24 24',
  fill: 'midnightCharcoal',
  lines: [
    'M2.4 9.4C4.6 13 8 15 12 15S19.4 13 21.6 9.4',
    { d: 'M5 12.6L3 15M9.2 14.7L8.2 17.7M14.8 14.7L15.8 17.7M19 12.6L21 15', opacity: 0.6 },
  ],
  lineWidth: 1.5,
})
