import { useState } from 'react'

/** While it is held, gives the value from before. An unchanged value must stay the same object. */
export const useHeld = <Value>(value: Value, isHeld: boolean) => {
  const [last, setLast] = useState(value)
  if (!isHeld && last !== value) setLast(value)
  return isHeld ? last : value
}
