import type { FlashListRef } from '@shopify/flash-list'
import { useRef } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/**
 * Keeps a list where people left it. In a browser a list loses its height while another screen hides it, and
 * starts at its top again. The result belongs on the list.
 */
export const useListPlace = <Item>() => {
  const ref = useRef<FlashListRef<Item>>(null)
  const place = useRef(0)
  const viewHeight = useRef(0)
  const isLost = useRef(false)

  return {
    ref,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      if (!isLost.current) place.current = nativeEvent.contentOffset.y
    },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      viewHeight.current = nativeEvent.layout.height
      if (viewHeight.current === 0) isLost.current = true
    },
    onContentSizeChange: (_width: number, height: number) => {
      if (!isLost.current || viewHeight.current === 0 || height <= viewHeight.current) return
      isLost.current = false
      ref.current?.scrollToOffset({ offset: place.current, animated: false })
    },
  }
}
