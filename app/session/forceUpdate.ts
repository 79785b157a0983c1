import type { TokenResponse } from '#/app/api/replies'
import { getNavigation } from '#/app/navigation/handle'
import { showOnly } from '#/app/navigation/showOnly'

/** What the server says of the version that it demands. */
export interface ForceUpdateParams {
  version?: string
  message?: string
}

/** The server writes its demand as JSON with escaped quotes. */
export const forceUpdate = ({ error_description = '' }: TokenResponse) => {
  const params: ForceUpdateParams = JSON.parse(error_description.replaceAll('&quot;', '"'))
  const navigation = getNavigation()
  if (navigation) showOnly(navigation, 'ForceUpdate', { screen: 'ForceUpdateScreen', params })
}
