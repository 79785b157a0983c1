import { type Watcher, watch } from '#/app/store/watch'
import { auth, getAuthActions, getRefreshTokenActions } from './auth'
import { device } from './device'
import { getProfileActions, getProfileDetailsActions, profile } from './profile'
import { getProfileDetails } from './profileDetails'
import { registerPushDevice, savePushNotificationDeviceId } from './pushDevice'
import { refreshToken } from './refreshToken'
import { getProfile } from './roles'
import { getAuthentication } from './signIn'

export const reducers = { auth, device, profile }

export const watchers: Watcher[] = [
  watch(getAuthActions.request, getAuthentication, { outlivesSignOut: true }),
  watch(getProfileActions.request, getProfile),
  watch(getProfileDetailsActions.request, getProfileDetails),
  watch(getRefreshTokenActions.request, refreshToken, { outlivesSignOut: true }),
  watch(savePushNotificationDeviceId, registerPushDevice),
]
