import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { GRADIENT_HEADER_HEIGHT } from '#/app/constants'
import { BaseStyle } from '#/ui/BaseStyle'
import { FormScroll } from '#/ui/FormScroll'
import { GradientHeader } from '#/ui/GradientHeader'

interface Props {
  title?: string
  /** Leaves for the home screen by a cross instead of going back. */
  onClose?: () => void
  children: ReactNode
}

/** A form that scrolls under the gradient header. */
export function FormScreen({ title, onClose, children }: Props) {
  const { top, bottom } = useSafeAreaInsets()

  return (
    <BaseStyle style={[styles.screen, { paddingTop: top + GRADIENT_HEADER_HEIGHT }]}>
      <GradientHeader
        title={title}
        withoutBackButton={Boolean(onClose)}
        isClosable={Boolean(onClose)}
        onClose={onClose}
      />
      <FormScroll contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
        {children}
      </FormScroll>
    </BaseStyle>
  )
}

const styles = StyleSheet.create({
  screen: { paddingBottom: 0, paddingHorizontal: 0 },
  content: { flexGrow: 1, paddingTop: 24, paddingHorizontal: 24 },
})
