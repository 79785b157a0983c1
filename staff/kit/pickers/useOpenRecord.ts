import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { showGeneralNetworkErrorToast } from '#/app/api/networkToasts'
import type { Id } from '#/app/ids'

/**
 * Loads the whole record of a pressed row and opens it. `openingId` is the row's, until then. The last press wins, and
 * nothing opens once people have left the list.
 */
export const useOpenRecord = <Item>(
  read: (id: Id) => Promise<Item | undefined>,
  open: (record: Item) => void,
) => {
  const [openingId, setOpeningId] = useState<Id>()
  const awaited = useRef<Id>(undefined)

  const wait = useCallback((id?: Id) => {
    awaited.current = id
    setOpeningId(id)
  }, [])
  useFocusEffect(useCallback(() => () => wait(), [wait]))

  const openRecord = async (id: Id) => {
    if (awaited.current === id) return
    wait(id)
    const record = await read(id).catch(() => undefined)
    if (awaited.current !== id) return
    wait()
    if (record) open(record)
    else showGeneralNetworkErrorToast()
  }

  return { openRecord, openingId }
}
