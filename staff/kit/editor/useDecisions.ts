import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import type { Id } from '#/app/ids'
import { useAppDispatch } from '#/app/store/useAppSelector'
import { decisionsTaken } from '#/staff/kit/lists/queueUpdates'
import { sendWrite } from '#/staff/kit/sendWrite'
import { useOnePress } from '#/ui/useOnePress'
import { holdReadsDuring, productSaved } from './savedProducts'

/**
 * Sends what staff decide in an editor, one thing at a time. `once` wraps each press handler and ignores other
 * presses until it is done. Inside it, `send` sends the decision and returns whether the server has accepted it.
 * `productId` is missing if the decision is not about a product.
 */
export const useDecisions = (productId?: Id) => {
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

  /** Sends what goes with a decision, while people are on their way to the next product. */
  const sendAlong = async (decision: Parameters<typeof sendWrite>[0]) => {
    const isTaken = await sendWrite(decision)
    if (isTaken) dispatch(decisionsTaken(1))
    return isTaken
  }

  const send = async (decision: Parameters<typeof sendWrite>[0]) => {
    const write = sendAlong(decision)
    if (productId !== undefined) {
      dispatch(productSaved(productId))
      holdReadsDuring(productId, write)
    }
    const isTaken = await whileBusy(write)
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
