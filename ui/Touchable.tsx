import { TouchableOpacity, type TouchableOpacityProps } from 'react-native'
import { HitSlop } from '#/app/platform/HitSlop'

export interface TouchableProps extends Omit<TouchableOpacityProps, 'role' | 'accessibilityRole'> {
  role?: 'button' | 'checkbox' | 'link' | 'radio' | 'tab'
}

/** What people press. React Native's own would tell screen readers no `role` on phones. */
export const Touchable = ({ role = 'button', children, ...rest }: TouchableProps) => (
  // biome-ignore lint/correctness/noRestrictedElements: the one place that may
  <TouchableOpacity accessibilityRole={role} {...rest}>
    <HitSlop size={rest.hitSlop} />
    {children}
  </TouchableOpacity>
)
