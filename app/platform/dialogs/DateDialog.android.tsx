import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { useEffect, useEffectEvent } from 'react'
import type { DateDialogProps } from './DateDialog'

export type { DateDialogProps } from './DateDialog'

/** The system's own dialog. */
export function DateDialog({ isVisible, onConfirm, onCancel, ...dates }: DateDialogProps) {
  const confirm = useEffectEvent(onConfirm)
  const cancel = useEffectEvent(onCancel)
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      ...dates,
      mode: 'date',
      onValueChange: (_event, date) => confirm(date),
      onDismiss: () => cancel(),
    }),
  )
  useEffect(() => {
    if (!isVisible) return
    open()
    return () => {
      DateTimePickerAndroid.dismiss('date')
    }
  }, [isVisible])
  return null
}
