import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'
import { EmailNotVerifiedNotification } from '#/features/account/verification/EmailNotVerifiedNotification'

/** The home of the app. */
export function ExploreScreen() {
  return (
    <UnbuiltScreen>
      <EmailNotVerifiedNotification />
    </UnbuiltScreen>
  )
}
