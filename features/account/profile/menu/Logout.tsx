import { StyleSheet } from 'react-native'
import { copyText } from '#/app/platform/clipboard'
import { storage } from '#/app/platform/storage'
import { logout } from '#/app/session/logout'
import { useAction } from '#/app/store/useAction'
import { Colors, Fonts } from '#/app/theme'
import { logoutAction } from '#/features/account/profile/logoutAction'
import { Bell } from '#/ui/icons/Bell'
import { Text } from '#/ui/Text'
import { Toast } from '#/ui/Toast'
import { Touchable } from '#/ui/Touchable'
import { useOnePress } from '#/ui/useOnePress'

/** For support: by which id the sign-in service knows the user. */
const copyUserId = async () => {
  await copyText((await storage.get('@user_id')) ?? '')
  Toast('copied')
}

export function Logout() {
  const clearStore = useAction(logoutAction)
  const once = useOnePress()

  const signOut = once(async () => {
    await logout()
    clearStore()
  })

  return (
    <Touchable onPress={signOut} onLongPress={copyUserId} style={styles.pill}>
      <Bell size={16 * Fonts.fontScale} />
      <Text style={styles.label}>Logout</Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: Colors.primaryBorder,
    borderRadius: 29,
  },
  label: { fontWeight: Fonts.weight.semiBold, color: Colors.title },
})
