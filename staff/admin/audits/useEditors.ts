import { useEffect, useEffectEvent, useState } from 'react'
import { apiClient } from '#/app/api/apiClient'
import type { Endpoint } from '#/app/api/endpointSchema'
import { headerRestJson } from '#/app/api/headers'
import { type ServerReply, succeeded } from '#/app/api/replies'
import type { RoleFlags } from '#/app/session/profile'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import type { Editor } from '#/staff/kit/pickers/pickerUsers'

/** The people whose work an audit lists, loaded once a visit. Undefined while loading. */
export const useEditors = (endpointFor: (profile: RoleFlags) => Endpoint) => {
  const profile = useAppSelector(rootSelectors.getProfile)
  const [editors, setEditors] = useState<Editor[]>()

  const read = useEffectEvent(async () => {
    const reply = await apiClient.call<ServerReply & { users?: Editor[] }>(
      endpointFor(profile),
      await headerRestJson(),
    )
    return (succeeded(reply) && reply.users) || []
  })
  useEffect(() => {
    read()
      // Without them, the audit can still list everybody's work.
      .catch(() => [])
      .then(setEditors)
  }, [])

  return editors
}
