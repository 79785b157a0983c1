import type { Ref } from 'react'
import { KeyboardAvoidingView, Platform, ScrollView, type ScrollViewProps, StyleSheet } from 'react-native'

interface Props extends ScrollViewProps {
  /** Of a header above the screen. */
  headerHeight?: number
  ref?: Ref<ScrollView>
}

/** The scrolling part of a form. The keyboard never covers the field that is being filled in. */
export function FormScroll({ headerHeight, style, ...rest }: Props) {
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={Platform.OS === 'android'}
      keyboardVerticalOffset={headerHeight}
      style={[styles.room, style]}
    >
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardDismissMode="interactive"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        {...rest}
      />
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  room: { flex: 1 },
})
