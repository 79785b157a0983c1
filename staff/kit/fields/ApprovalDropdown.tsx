import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { getApprovalImage } from '#/app/approval'
import { Modal } from '#/app/platform/Modal'
import { TovinStatusReview } from '#/app/statuses'
import { Colors, Fonts } from '#/app/theme'
import { Image } from '#/ui/Image'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { RadioIcon, TapIcon } from '../icons'
import { FieldBlock } from './FieldBlock'

export const ApprovalStatuses = [
  { label: 'Tovin Approved', value: TovinStatusReview.isApproved },
  { label: 'Almost Tovin Approved', value: TovinStatusReview.almostApproved },
  { label: 'Not Tovin Approved', value: TovinStatusReview.notDudovAdizivad },
  { label: 'Under Review', value: TovinStatusReview.underReview },
] as const

interface Props {
  /** None, or an unknown one, shows as under review. */
  value?: TovinStatusReview | null
  onChange: (status: TovinStatusReview) => void
}

const TITLE = 'Approval Status'

/** For staff who decide about a product's status. */
export function ApprovalDropdown({ value, onChange }: Props) {
  const selected = ApprovalStatuses.find(status => status.value === value) ?? ApprovalStatuses[3]
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)

  const select = (status: typeof selected) => {
    close()
    onChange(status.value)
  }

  return (
    <FieldBlock title={TITLE} light>
      <Touchable
        aria-label={`${TITLE}, ${selected.label}`}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(true)}
        style={styles.field}
      >
        <View style={[styles.dot, { backgroundColor: Colors.getApprovalColor(selected.value) }]} />
        <Text style={styles.selected}>{selected.label}</Text>
        <TapIcon />
      </Touchable>
      <Modal isVisible={isOpen} accessibilityLabel={TITLE} onBackdropPress={close} onBackPress={close}>
        <ScrollView bounces={false} role="radiogroup" aria-label={TITLE} style={styles.list}>
          {ApprovalStatuses.map((status, index) => (
            <Touchable
              key={status.value}
              role="radio"
              aria-checked={status === selected}
              onPress={() => select(status)}
              style={[styles.status, index > 0 && styles.ruled]}
            >
              <Image source={getApprovalImage(status.value)} contentFit="contain" style={styles.badge} />
              <Text style={[styles.label, status === selected && styles.chosen]}>{status.label}</Text>
              <RadioIcon isActive={status === selected} />
            </Touchable>
          ))}
        </ScrollView>
      </Modal>
    </FieldBlock>
  )
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  selected: {
    flex: 1,
    fontSize: Fonts.size.medium,
    fontWeight: Fonts.weight.semiBold,
    color: Colors.title,
  },
  list: { flexGrow: 0, borderRadius: 12, backgroundColor: Colors.white },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 14,
    marginHorizontal: 20,
  },
  ruled: { borderTopWidth: 1, borderTopColor: '#e6e6e6' },
  badge: { width: 30, height: 30 },
  label: { flex: 1, color: Colors.gray },
  chosen: { color: Colors.black },
})
