import { useEffect } from 'react'
import { createShownValue } from './platform/shownValue'

const openLayers = createShownValue(0)

/** Counts a dialog or sheet while it is open. The frames that all of them share call it. */
export const useCoverScreen = (isOpen: boolean) =>
  useEffect(() => {
    if (!isOpen) return
    openLayers.set(openLayers.get() + 1)
    return () => openLayers.set(openLayers.get() - 1)
  }, [isOpen])

/** Whether any dialog or sheet lies over the screen. */
export const useIsScreenCovered = () => openLayers.useValue() > 0
