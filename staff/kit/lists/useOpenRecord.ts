import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { showGeneralNetworkErrorToast } from '#/app/api/networkToasts'

/**
 * Loads the whole record of a pressed row and opens it. `opening` is what `openRecord` was called with, until then. The
 * last press wins, and nothing opens once people have left the list.
 */
export const useOpenRecord = <Listed, Item>(
  read: (listed: Listed) => Promise<Item | undefined>,
  open: (record: Item) => void,
) => {
  const [opening, setOpening] = useState<Listed>()
  const awaited = useRef<Listed>(undefined)

  const wait = useCallback((listed?: Listed) => {
    awaited.current = listed
    setOpening(listed)
  }, [])
  useFocusEffect(useCallback(() => () => wait(), [wait]))

  const openRecord = async (listed: Listed) => {
    if (awaited.current === listed) return
    wait(listed)
    const record = await read(listed).catch(() => undefined)
    if (awaited.current !== listed) return
    wait()
    if (record) open(record)
    else showGeneralNetworkErrorToast()
  }

  return { openRecord, opening }
}
