import { useEffect, useState } from 'react'
import { apiClient } from '#/app/api/apiClient'
import type { Endpoint } from '#/app/api/endpointSchema'
import { headerRestJson } from '#/app/api/headers'
import { type ServerReply, succeeded } from '#/app/api/replies'
import type { Editor } from '#/staff/kit/pickerUsers'

const readEditors = async (endpoint: Endpoint) => {
  const reply = await apiClient.call<ServerReply & { users?: Editor[] }>(endpoint, await headerRestJson())
  return (succeeded(reply) && reply.users) || []
}

/** Those whose work an audit lists, asked for once a visit. Undefined while they are on their way. */
export const useEditors = (endpoint: Endpoint) => {
  const [editors, setEditors] = useState<Editor[]>()
  useEffect(() => {
    readEditors(endpoint)
      // The audit works without them, for everybody at once.
      .catch(() => [])
      .then(setEditors)
  }, [endpoint])
  return editors
}
