import { useEffect, useState } from 'react'
import { type DateRange, getToday } from '#/staff/kit/lists/DateRangePicker'

/** Today, until staff choose other days. Each range is loaded, the first one when the screen opens. */
export const useDateRange = (load: (range: DateRange) => void) => {
  const [range, onChange] = useState(getToday)
  useEffect(() => {
    // Returns nothing, because React would take the result of a dispatch for a clean-up.
    load(range)
  }, [range, load])
  return { range, onChange }
}
