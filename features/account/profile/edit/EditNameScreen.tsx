import { NameInputs } from '#/ui/inputs/NameInputs'
import { useNames } from '#/ui/inputs/useNames'
import { AccountEditor } from './AccountEditor'
import { useUpdateProfile } from './useUpdateProfile'

export function EditNameScreen() {
  const { updateProfile, updatingProfile, error, profile, isFetching } = useUpdateProfile()
  const { checkInvalidNames, ...names } = useNames()

  const save = async () => {
    const firstname = names.firstname.inputRef.current
    const lastname = names.lastname.inputRef.current
    if (!firstname || !lastname) return
    firstname.blur()
    lastname.blur()
    if (!checkInvalidNames())
      await updateProfile({ firstname: firstname.getValue(), lastname: lastname.getValue() })
  }

  return (
    <AccountEditor title="Name" isFetching={isFetching} loading={updatingProfile} error={error} onSave={save}>
      <NameInputs names={names} profile={profile} />
    </AccountEditor>
  )
}
