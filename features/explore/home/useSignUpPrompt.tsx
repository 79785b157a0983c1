import { useState } from 'react'
import { NotificationModal } from '#/ui/NotificationModal'
import { useAuthModal } from '#/ui/useAuthModal'

type Reason = 'scanHistory' | 'favoritesSignUp'

/** Tells guests why they need an account. */
export function useSignUpPrompt() {
  const [reason, setReason] = useState<Reason>()
  const { isAuthModalVisible, handleOpenAuthModal, handleCloseAuthModal, handleSignUp } = useAuthModal()

  return {
    askToSignUp: (next: Reason) => {
      setReason(next)
      handleOpenAuthModal()
    },
    signUpPrompt: reason && (
      <NotificationModal
        type={reason}
        eventKey="explore"
        isVisible={isAuthModalVisible}
        handleSubmit={handleSignUp}
        handleClose={handleCloseAuthModal}
      />
    ),
  }
}
