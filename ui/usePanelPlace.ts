import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { View } from 'react-native'
import { useLayoutAnimation } from '#/app/layoutAnimation'
import { useInternetContext } from '#/app/navigation/InternetProvider'

/** Where a panel lies in the window while it is open: under its header, which the no-connection banner moves. */
export const usePanelPlace = () => {
  const { isNoInternetModalVisible } = useInternetContext()
  useLayoutAnimation(isNoInternetModalVisible)
  const header = useRef<View>(null)
  const [place, setPlace] = useState<{ top: number; left: number; width: number }>()

  const open = () =>
    header.current?.measure((_x, _y, width, height, left, top) =>
      setPlace({ top: top + height, left, width }),
    )
  const follow = useEffectEvent(() => {
    if (place) open()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: the banner moves the header
  useEffect(() => follow(), [isNoInternetModalVisible])

  return { header, place, open, close: () => setPlace(undefined) }
}
