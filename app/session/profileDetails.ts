import { call, put, select } from 'typed-redux-saga'
import { askServer } from '#/app/api/askServer'
import { endpointSchema } from '#/app/api/endpointSchema'
import { firstMessage, type ServerReply } from '#/app/api/replies'
import { rootSelectors } from '#/app/store/selectors'
import { getRefreshTokenActions } from './auth'
import { getProfileDetailsActions, type ProfileDetails } from './profile'

type DetailsReply = ServerReply & Partial<ProfileDetails>

export function* getProfileDetails() {
  try {
    const endpoint = endpointSchema.auth['profile/get']
    const reply = yield* call(() => askServer<DetailsReply>(endpoint, { omitsContentType: true }))
    if (!firstMessage(reply)?.includes('User found')) throw reply
    yield* put(getProfileDetailsActions.success(reply))
    // Another device has changed the address, or an answer got lost. Only new tokens tell whether it is verified.
    const known = yield* select(rootSelectors.getAuthEmail)
    if (known && reply.email && reply.email !== known) yield* put(getRefreshTokenActions.request())
  } catch (error) {
    yield* put(getProfileDetailsActions.failure(error))
  }
}
