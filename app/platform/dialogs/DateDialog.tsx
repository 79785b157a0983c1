import DateTimePicker from '@react-native-community/datetimepicker'
import { useState } from 'react'
import { DialogCard } from './DialogCard'
import { Modal } from './Modal'

export interface DateDialogProps {
  isVisible: boolean
  /** The day at which the dialog opens. */
  value: Date
  minimumDate?: Date
  maximumDate?: Date
  /** Gets the chosen day, in the time zone of the device, with the time of `value`. */
  onConfirm: (date: Date) => void
  onCancel: () => void
}

/** Lets people choose a day. */
export function DateDialog({ isVisible, onCancel, ...props }: DateDialogProps) {
  return (
    <Modal isVisible={isVisible} onBackPress={onCancel} accessibilityLabel="Choose a date">
      <DateCard onCancel={onCancel} {...props} />
    </Modal>
  )
}

function DateCard({
  value,
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
}: Omit<DateDialogProps, 'isVisible'>) {
  const [date, setDate] = useState(value)
  return (
    <DialogCard
      title="Choose a date"
      buttons={[
        { text: 'Cancel', style: 'cancel', onPress: onCancel },
        { text: 'Confirm', isPreferred: true, onPress: () => onConfirm(date) },
      ]}
    >
      <DateTimePicker
        value={date}
        mode="date"
        display="spinner"
        locale="en"
        themeVariant="light"
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onValueChange={(_event, chosen) => setDate(chosen)}
      />
    </DialogCard>
  )
}
