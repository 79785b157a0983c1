import { call, put } from 'typed-redux-saga'
import { askServer } from '#/app/api/askServer'
import { endpointSchema } from '#/app/api/endpointSchema'
import { firstMessage, type ServerReply } from '#/app/api/replies'
import { getProfileDetailsActions, type ProfileDetails } from './profile'

type DetailsReply = ServerReply & Partial<ProfileDetails>

export function* getProfileDetails() {
  try {
    const endpoint = endpointSchema.auth['profile/get']
    const reply = yield* call(() => askServer<DetailsReply>(endpoint, { omitsContentType: true }))
    if (!firstMessage(reply)?.includes('User found')) throw reply
    yield* put(getProfileDetailsActions.success(reply))
  } catch (error) {
    yield* put(getProfileDetailsActions.failure(error))
  }
}
