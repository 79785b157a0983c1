import { StyleSheet, View } from 'react-native'
import { UserRoles } from '#/app/statuses'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Colors, Fonts } from '#/app/theme'
import { SwitchComponent } from '#/ui/SwitchComponent'
import { Text } from '#/ui/Text'
import { DeviceIcon } from './DeviceIcon'
import { userManagementRoles } from './managedUser'

interface Props {
  roles: string[]
  deviceType?: string | null
  onChange: (role: string, isChosen: boolean) => void
}

/** Roles that every account starts with. Nobody can switch them. */
const fixedRoles: string[] = [UserRoles.user, UserRoles.guest]

/** Switches for the roles of a user. Only admins can change them. */
export function RolePicker({ roles, deviceType, onChange }: Props) {
  const isAdmin = useAppSelector(rootSelectors.getIsAdmin)

  return (
    <View style={styles.part}>
      <View style={styles.head}>
        <Text style={styles.title}>Permissions</Text>
        <DeviceIcon deviceType={deviceType} size={20} />
      </View>
      <View style={styles.box}>
        {userManagementRoles.map(({ label, value }, index) => {
          const isFixed = !isAdmin || fixedRoles.includes(value)
          return (
            <View key={value} style={index > 0 && styles.ruled}>
              <SwitchComponent
                label={label}
                value={roles.includes(value)}
                onChange={isChosen => onChange(value, isChosen)}
                disabled={isFixed}
                containerStyle={[styles.row, isFixed && styles.fixed]}
              />
            </View>
          )
        })}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  part: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontSize: Fonts.size.medium, fontWeight: Fonts.weight.semiBold, color: Colors.title },
  box: { paddingHorizontal: 16, borderWidth: 1, borderRadius: 12, borderColor: Colors.primaryBorder },
  row: { paddingVertical: 12 },
  fixed: { opacity: 0.5 },
  ruled: { borderTopWidth: 1, borderTopColor: Colors.primaryBorder },
})
