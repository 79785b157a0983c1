import { useEffect, useState } from 'react'
import { type DateRange, getToday } from '#/staff/kit/DateRangePicker'

/** Today, until staff choose other days. Each range is loaded, the first one when the screen opens. */
export const useDateRange = (load: (range: DateRange) => void) => {
  const [range, onChange] = useState(getToday)
  useEffect(() => load(range), [range, load])
  return { range, onChange }
}
