import { Platform } from 'react-native'
import { apiClient, Methods } from '#/app/api/apiClient'
import type { Endpoint } from '#/app/api/endpointSchema'
import { authBasic, authHeader, contentType } from '#/app/api/headers'
import type { ServerReply } from '#/app/api/replies'

const post = (endpoint: Endpoint, credential: { Authorization: string }, fields: object) =>
  apiClient.call<ServerReply>(
    endpoint,
    {
      method: Methods.POST,
      headers: { ...credential, ...contentType() },
      body: JSON.stringify({ deviceType: Platform.OS === 'ios' ? 'ios' : 'android', ...fields }),
    },
    false,
  )

/** Sends a request for people who are not signed in. */
export const postAsApp = (endpoint: Endpoint, fields: object) => post(endpoint, authBasic(), fields)

/** Sends a request for the signed-in user. An expired token is not refreshed. */
export const postAsUser = async (endpoint: Endpoint, fields: object) =>
  post(endpoint, await authHeader(), fields)
