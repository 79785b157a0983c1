import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import type { Id } from '#/app/ids'
import { useAppDispatch } from '#/app/store/useAppSelector'
import { sendWrite } from '#/staff/kit/sendWrite'
import { useOnePress } from '#/ui/useOnePress'
import { holdReadsDuring, productSaved } from './savedProducts'

/**
 * What staff decide in an editor, one thing at a time. `once` wraps each press handler, so that no other press counts
 * until its last answer is there, be it from the server or from people. In it, `send` sends the decision and tells
 * whether the server has taken it. What is decided on has a `productId` unless it is none yet.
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

  const send = async (decision: Parameters<typeof sendWrite>[0]) => {
    const write = sendWrite(decision)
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
    whileBusy,
    isBusy,
    /** For the success dialog. People who have gone on see none, unless they come back to this very editor. */
    isDone: isDone && isInFront,
    /** Closes it where the same editor serves the next record. */
    goOn: () => setIsDone(false),
  }
}
