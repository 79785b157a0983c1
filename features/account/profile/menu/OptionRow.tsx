import { CommonActions, useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { MoreStackRoutes, RootRoutes } from '#/app/navigation/routes'
import { Colors, Fonts } from '#/app/theme'
import { ArrowIcon } from '#/ui/icons'
import { Loader } from '#/ui/Loader'
import { Text } from '#/ui/Text'

type Destinations = MoreStackRoutes & Pick<RootRoutes, 'Login'>

/** A route and, where it takes them, its parameters. */
type Target = {
  [Name in keyof Destinations]: { navigateTo?: Name; navigateOptions?: Destinations[Name] }
}[keyof Destinations]

type Props = Target & {
  title: string
  /** Called after the navigation. */
  onPress?: () => void
  /** A short text at the right. */
  shortInfo?: string | null
  isLoading?: boolean
  /** No divider under the row. */
  isLast?: boolean
  /** Shown under the title. It takes the presses that land on it. */
  children?: ReactNode
}

/**
 * A row of the profile menu. Its button lies under the texts, so that `children` may hold another one. Only
 * views let touches through to it: on Android, a text keeps those that land on it.
 */
export function OptionRow({
  title,
  navigateTo,
  navigateOptions,
  onPress,
  shortInfo,
  isLoading,
  isLast,
  children,
}: Props) {
  const navigation = useNavigation()

  const press = () => {
    if (navigateTo) navigation.dispatch(CommonActions.navigate(navigateTo, navigateOptions))
    onPress?.()
  }

  return (
    <View style={!isLast && styles.divider}>
      <Pressable
        role="button"
        aria-label={shortInfo ? `${title}, ${shortInfo}` : title}
        onPress={press}
        style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
      />
      <View style={styles.row}>
        <View style={[styles.left, !shortInfo && styles.wrapping]}>
          <View aria-hidden style={styles.title}>
            <Text>{title}</Text>
          </View>
          {children}
        </View>
        <View style={[styles.right, !!shortInfo && styles.wrapping]}>
          {isLoading && <Loader size="small" customStyles={styles.loader} />}
          {shortInfo && (
            <Text aria-hidden numberOfLines={1} style={styles.info}>
              {shortInfo}
            </Text>
          )}
          <ArrowIcon
            width={24 * Fonts.fontScale}
            height={24 * Fonts.fontScale}
            rotate={180}
            style={styles.arrow}
          />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  divider: { borderBottomWidth: 1, borderBottomColor: Colors.primaryBorder },
  pressed: { backgroundColor: Colors.lightDarkBgColor },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 52,
    paddingVertical: 10,
    paddingLeft: 16,
    paddingRight: 8,
    pointerEvents: 'box-none',
  },
  left: { flexGrow: 1, gap: 4, paddingRight: 8, pointerEvents: 'box-none' },
  wrapping: { flexShrink: 1 },
  title: { pointerEvents: 'none' },
  right: { flexDirection: 'row', alignItems: 'center', gap: 4, pointerEvents: 'none' },
  loader: { flex: 0 },
  info: { flexShrink: 1, fontSize: Fonts.size.medium, color: Colors.textTertiary },
  arrow: { flexShrink: 0 },
})
