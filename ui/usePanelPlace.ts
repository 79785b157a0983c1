import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { View } from 'react-native'
import { useLayoutAnimation } from '#/app/layoutAnimation'
import { useInternetContext } from '#/app/navigation/InternetProvider'
import { Colors } from '#/app/theme'

/**
 * A panel that opens under its header, which the no-connection banner moves: where it lies in the window while it is
 * open, and the properties of the `Modal` that holds it.
 */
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

  const close = () => setPlace(undefined)

  return {
    header,
    place,
    open,
    close,
    panel: {
      isVisible: place !== undefined,
      animation: 'none',
      backdropColor: Colors.transparent,
      onBackdropPress: close,
      onBackPress: close,
    } as const,
  }
}
