import { useEffect, useEffectEvent, useState } from 'react'
import { askServer } from '#/app/api/askServer'
import type { Endpoint } from '#/app/api/endpointSchema'
import type { ServerReply } from '#/app/api/replies'
import type { RoleFlags } from '#/app/session/profile'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import type { Editor } from '#/staff/kit/pickers/pickerUsers'

/** The people whose work an audit lists, loaded once a visit. Undefined while loading. */
export const useEditors = (endpointFor: (profile: RoleFlags) => Endpoint) => {
  const profile = useAppSelector(rootSelectors.getProfile)
  const [editors, setEditors] = useState<Editor[]>()

  const read = useEffectEvent(async () => {
    const reply = await askServer<ServerReply & { users?: Editor[] }>(endpointFor(profile))
    return reply.users ?? []
  })
  useEffect(() => {
    read()
      // Without them, the audit can still list everybody's work.
      .catch(() => [])
      .then(setEditors)
  }, [])

  return editors
}
