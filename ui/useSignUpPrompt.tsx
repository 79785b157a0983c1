import { useState } from 'react'
import { NotificationModal } from './NotificationModal'
import { useAuthModal } from './useAuthModal'

type Reason = 'scanHistory' | 'favoritesSignUp'

/** Tells guests why they need an account. `eventKey` names the place in the events of the prompt. */
export function useSignUpPrompt(eventKey: string) {
  const [reason, setReason] = useState<Reason>()
  const { isAuthModalVisible, handleOpenAuthModal, handleCloseAuthModal, handleSignUp } = useAuthModal()

  const askToSignUp = (next: Reason) => {
    setReason(next)
    handleOpenAuthModal()
  }

  return {
    askToSignUp,
    /** For the hearts of products. */
    askForFavorites: () => askToSignUp('favoritesSignUp'),
    signUpPrompt: reason && (
      <NotificationModal
        type={reason}
        eventKey={eventKey}
        isVisible={isAuthModalVisible}
        handleSubmit={handleSignUp}
        handleClose={handleCloseAuthModal}
      />
    ),
  }
}
