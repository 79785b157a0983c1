import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { GRADIENT_HEADER_HEIGHT } from '#/app/constants'
import { Fonts } from '#/app/theme'
import { BaseStyle } from '#/ui/BaseStyle'
import { Button } from '#/ui/Button'
import { FormScroll } from '#/ui/FormScroll'
import { GradientHeader } from '#/ui/GradientHeader'
import { ErrorText } from '#/ui/inputs/ErrorText'
import { FIELD_GAP } from '#/ui/inputs/fieldGap'
import { Loader } from '#/ui/Loader'
import { useOnePress } from '#/ui/useOnePress'

interface Props {
  title: string
  /** The details that fill the fields are still loading. */
  isFetching?: boolean
  /** A save is under way. */
  loading: boolean
  error?: string
  onSave: () => Promise<void>
  /** The fields. */
  children: ReactNode
}

/** The frame of the screens that change something of the user's account. */
export function AccountEditor({ title, isFetching = false, loading, error, onSave, children }: Props) {
  const { top } = useSafeAreaInsets()
  const once = useOnePress()

  return (
    <BaseStyle style={[styles.screen, { paddingTop: top + GRADIENT_HEADER_HEIGHT }]}>
      <GradientHeader title={title} />
      {isFetching && <Loader />}
      {/* Hidden, not removed, so that a load that fails again leaves what was typed. */}
      <View role="form" style={[styles.form, isFetching && styles.hidden]}>
        {/* Scrolls only if large text and its messages need more than the screen. */}
        <FormScroll alwaysBounceVertical={false} contentContainerStyle={styles.fields}>
          {children}
        </FormScroll>
        <View style={styles.footer}>
          <Button loading={loading} onPress={once(onSave)}>
            Save Changes
          </Button>
          <ErrorText data={error} />
        </View>
      </View>
    </BaseStyle>
  )
}

const styles = StyleSheet.create({
  screen: { paddingBottom: 0, paddingHorizontal: 0 },
  form: { flex: 1 },
  hidden: { display: 'none' },
  /** Leaves room at the top for the pill of a field, which rises as the text grows. */
  fields: { gap: FIELD_GAP, padding: 24, paddingTop: 24 + 12 * Fonts.fontScale },
  footer: { gap: 12, paddingHorizontal: 24, paddingBottom: 24 },
})
