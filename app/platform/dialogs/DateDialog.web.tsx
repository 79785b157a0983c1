import { type CSSProperties, useState } from 'react'
import { Colors, Fonts } from '#/app/theme'
import type { DateDialogProps } from './DateDialog'
import { DialogCard } from './DialogCard'
import { Modal } from './Modal'

export type { DateDialogProps } from './DateDialog'

/** The calendar day as date fields write it. */
const toFieldText = (date: Date) => {
  const [month, day] = [date.getMonth() + 1, date.getDate()].map(part => String(part).padStart(2, '0'))
  return `${String(date.getFullYear()).padStart(4, '0')}-${month}-${day}`
}

const withDay = (date: Date, fieldText: string) => {
  const [year = 0, month = 1, day = 1] = fieldText.split('-').map(Number)
  const changed = new Date(date)
  changed.setFullYear(year, month - 1, day)
  return changed
}

export function DateDialog({ isVisible, onCancel, ...props }: DateDialogProps) {
  return (
    <Modal isVisible={isVisible} animation="zoom" onBackPress={onCancel} accessibilityLabel="Choose a date">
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
  const [text, setText] = useState(toFieldText(value))
  const [isValid, setIsValid] = useState(true)
  const confirm = () => {
    if (text && isValid) onConfirm(withDay(value, text))
  }
  return (
    <DialogCard
      title="Choose a date"
      buttons={[
        { text: 'Cancel', style: 'cancel', onPress: onCancel },
        { text: 'Confirm', isPreferred: true, onPress: confirm },
      ]}
    >
      <input
        type="date"
        lang="en"
        aria-label="Date"
        value={text}
        min={minimumDate && toFieldText(minimumDate)}
        max={maximumDate && toFieldText(maximumDate)}
        onChange={event => {
          setText(event.target.value)
          setIsValid(event.target.validity.valid)
        }}
        style={field}
      />
    </DialogCard>
  )
}

const field: CSSProperties = {
  marginTop: 16,
  padding: '12px 16px',
  border: `1px solid ${Colors.borderLightColor}`,
  borderRadius: 8,
  font: `${Fonts.size.base * Fonts.fontScale}px system-ui`,
  color: Colors.textPrimary,
}
