import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { askServer } from '#/app/api/askServer'
import { endpointSchema } from '#/app/api/endpointSchema'
import type { ServerReply } from '#/app/api/replies'
import type { Id } from '#/app/ids'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Colors } from '#/app/theme'
import { getToastConfig, toastForThisUser } from '#/ui/toastConfig'
import { useOnePress } from '#/ui/useOnePress'

export interface PollOption {
  id: Id
  optionText: string
}

export interface Poll {
  id: Id
  questionText: string
  type?: 'single_choice' | 'multiple_choice'
  isEnabled?: boolean
  options?: PollOption[]
}

const { 'navigation/poll': pollEndpoint, 'navigation/poll/vote': voteEndpoint } = endpointSchema.catalog

/** How long the form takes to close before a toast may show, in milliseconds. */
const FORM_CLOSES_MS = 500

const thanks = {
  ...getToastConfig({ msg: 'Thank you for completing the survey!' }),
  backgroundColor: Colors.pollsPrimary,
  textColor: Colors.white,
}
const failed = getToastConfig({ msg: 'Something went wrong!', type: 'error' })

/** The question of the week. It is loaded again whenever the home loads its contents. */
export const usePoll = () => {
  const isHomeLoading = useAppSelector(state => rootSelectors.getExplore(state).isFetching)
  const [poll, setPoll] = useState<Poll>()
  const [hasAnswered, setHasAnswered] = useState(false)
  const hasAsked = useRef(false)
  const onePress = useOnePress()

  const load = useEffectEvent(async () => {
    try {
      const { poll } = await askServer<ServerReply & { poll?: Poll }>(pollEndpoint)
      if (poll) setPoll(poll)
    } catch {
      // The home works without a poll.
    } finally {
      setHasAnswered(true)
    }
  })
  useEffect(() => {
    if (isHomeLoading || !hasAsked.current) load()
    hasAsked.current = true
  }, [isHomeLoading])

  return {
    poll,
    /** Whether it is known if there is a poll, or can't be known. */
    hasAnswered,
    /** Only one vote is on its way at a time. Its answer closes the form. */
    vote: onePress(async (optionsIds: Id[], closeForm: () => void) => {
      const tell = toastForThisUser()
      const tellSoon = (toast: typeof failed) => setTimeout(() => tell(toast.msg, toast), FORM_CLOSES_MS)
      try {
        await askServer(voteEndpoint, { json: { optionsIds } })
        setPoll(undefined)
        tellSoon(thanks)
      } catch {
        tellSoon(failed)
      } finally {
        closeForm()
      }
    }),
  }
}
