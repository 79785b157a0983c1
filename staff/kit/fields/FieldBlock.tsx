import type { ComponentProps, ReactNode, Ref } from 'react'
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { Text } from '#/ui/Text'

interface Props {
  title: string
  /** White for values that staff can change, grey for those that they only read. */
  light?: boolean
  /** Stands across from the title. */
  action?: ReactNode
  children?: ReactNode
  /** For a block inside something that has its own edges. */
  style?: StyleProp<ViewStyle>
  ref?: Ref<ViewInstance>
}

/** A part of an editor's form: a title, and a value or field under it. */
export const FieldBlock = ({ title, light = false, action, children, style, ref }: Props) => (
  <View ref={ref} collapsable={false} style={[styles.block, light && styles.light, style]}>
    <View style={styles.head}>
      <Text style={styles.title}>{title}</Text>
      {action}
    </View>
    {children}
  </View>
)

/** A value that staff only read. */
export const FieldValue = (props: Omit<ComponentProps<typeof Text>, 'style'>) => (
  <Text {...props} style={styles.value} />
)

/** Shown in place of a value that is being loaded. */
export const FieldLoader = () => (
  <ActivityIndicator size="small" color="gray" accessibilityLabel="Loading" style={styles.loader} />
)

const styles = StyleSheet.create({
  block: {
    gap: 19,
    paddingVertical: 19,
    paddingHorizontal: 26,
    borderBottomWidth: 2,
    borderBottomColor: Colors.white,
    backgroundColor: Colors.baseLight,
  },
  light: { borderBottomColor: Colors.baseLight, backgroundColor: Colors.white },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: {
    flexShrink: 1,
    fontSize: Fonts.size.medium,
    fontWeight: Fonts.weight.semiBold,
    color: Colors.title,
  },
  value: { color: Colors.textSecondary },
  loader: { alignSelf: 'flex-start' },
})
