import type { Ref } from 'react'
import type { View } from 'react-native'

/** For an area in which people drag things. Gives its ref. Phones leave such a finger to the drag by themselves. */
export const useHeldPointer = (_isHeld: () => boolean): Ref<View> => null
