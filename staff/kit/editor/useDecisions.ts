import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import type { Id } from '#/app/ids'
import { useAppDispatch } from '#/app/store/useAppSelector'
import { tellError } from '#/staff/kit/failures'
import { decisionsTaken } from '#/staff/kit/lists/queueUpdates'
import { sendWrite, type Write } from '#/staff/kit/sendWrite'
import { useOnePress } from '#/ui/useOnePress'
import { holdReadsDuring, productSaved } from './savedProducts'

/**
 * Sends what staff decide in an editor, one thing at a time. `once` wraps each press handler and ignores other
 * presses until it is done. Inside it, `send` sends the decision and returns whether the server has accepted it.
 * `productId` is missing if the decision is not about a product. `name` tells people who have gone on what failed.
 */
export const useDecisions = (productId?: Id, name?: string) => {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const once = useOnePress()
  const isInFront = useIsFocused()
  const [isBusy, setIsBusy] = useState(false)
  const [isDone, setIsDone] = useState(false)

  /** Shows the loader until the work is done. */
  const whileBusy = <Result>(work: Promise<Result>) => {
    Keyboard.dismiss()
    setIsBusy(true)
    return work.finally(() => setIsBusy(false))
  }

  const write = async ({ tell = tellError, ...decision }: Write, isOpen: () => boolean) => {
    const isTaken = await sendWrite({
      ...decision,
      tell: failure => tell({ ...failure, name: isOpen() ? undefined : name }),
    })
    if (isTaken) dispatch(decisionsTaken(1))
    return isTaken
  }

  /** Sends what goes with a decision, while people are on their way to another record. */
  const sendAlong = (decision: Write) => write(decision, () => false)

  const send = async (decision: Write) => {
    const sending = write(decision, () => navigation.isFocused())
    if (productId !== undefined) {
      dispatch(productSaved(productId))
      holdReadsDuring(productId, sending)
    }
    const isTaken = await whileBusy(sending)
    if (isTaken) setIsDone(true)
    return isTaken
  }

  return {
    once,
    send,
    sendAlong,
    whileBusy,
    isBusy,
    /** Whether to show the success dialog. It stays hidden while people are on another screen. */
    isDone: isDone && isInFront,
    /** Closes the dialog where the same editor serves the next record. */
    goOn: () => setIsDone(false),
  }
}
