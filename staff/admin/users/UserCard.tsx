import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { shadow } from '#/ui/shadow'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { DeviceIcon } from './DeviceIcon'
import { isNameless, type ManagedUser } from './managedUser'

interface Props {
  user: ManagedUser
  onPress: () => void
}

/** Who somebody is, and what they may do. */
export const UserCard = ({ user, onPress }: Props) => (
  <Touchable activeOpacity={0.6} onPress={onPress} style={styles.card}>
    <View style={styles.row}>
      <View style={styles.who}>
        {(user.firstname || user.lastname) && (
          <Text style={styles.name}>{[user.firstname, user.lastname].filter(Boolean).join(' ')}</Text>
        )}
        {user.email && <Text style={styles.email}>{user.email}</Text>}
        {isNameless(user) && <Text style={styles.name}>{user.username}</Text>}
      </View>
      <DeviceIcon deviceType={user.deviceType} />
    </View>
    <View style={styles.roles}>
      {[...(user.roles ?? [])].sort().map(role => (
        <Text key={role} style={styles.role}>
          {role.replace('ROLE_', '').replaceAll('_', ' ')}
        </Text>
      ))}
    </View>
  </Touchable>
)

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginHorizontal: 15,
    marginBottom: 12,
    padding: 14,
    borderRadius: 7,
    backgroundColor: Colors.white,
    ...StyleSheet.flatten(shadow.container),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  who: { flex: 1, minWidth: 0, gap: 2 },
  name: { fontWeight: Fonts.weight.semiBold, color: Colors.title },
  email: { fontSize: Fonts.size.medium, color: Colors.textSecondary },
  roles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  role: {
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 7,
    borderColor: Colors.primaryBorder,
    fontSize: Fonts.size.small,
    color: Colors.textSecondary,
    textTransform: 'capitalize',
  },
})
