import type { RouteProp } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Colors, Fonts } from '#/app/theme'
import type { AdminRoutes } from '#/staff/admin/routes'
import { BaseStyle } from '#/ui/BaseStyle'
import { FormScroll } from '#/ui/FormScroll'
import { UserProfile } from '#/ui/inputs/UserProfile'
import { Text } from '#/ui/Text'
import { isNameless } from './managedUser'
import { RolePicker } from './RolePicker'
import { useEditUser } from './useEditUser'

interface Props {
  route: RouteProp<AdminRoutes, 'EditUser'>
}

/** Staff change somebody's details; admins also say what that person may do. */
export function EditUserScreen({ route: { params: user } }: Props) {
  const { bottom } = useSafeAreaInsets()
  const { roles, onRoleChange, onTyped, update, loading, error } = useEditUser(user)

  return (
    <BaseStyle style={styles.screen}>
      <FormScroll contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
        <RolePicker roles={roles} deviceType={user.deviceType} onChange={onRoleChange} />
        {isNameless(user) && <Username name={user.username} />}
        <UserProfile
          allOptional
          shouldShowResetPasswordLink
          profile={user}
          submitButtonText="Update User"
          submitHandler={update}
          onTyped={onTyped}
          loading={loading}
          error={error}
        />
      </FormScroll>
    </BaseStyle>
  )
}

/** Identifies a user without a name or an e-mail. */
const Username = ({ name }: { name: string }) => (
  <View style={styles.part}>
    <Text style={styles.title}>Username</Text>
    <Text selectable style={styles.username}>
      {name}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  content: { gap: 24, padding: 24 },
  part: { gap: 12 },
  title: { fontSize: Fonts.size.medium, fontWeight: Fonts.weight.semiBold, color: Colors.title },
  username: {
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.primaryBorder,
    fontSize: Fonts.size.medium,
    color: Colors.title,
  },
})
