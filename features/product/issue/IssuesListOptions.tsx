import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { issues } from '#/app/statuses'
import { Colors, Fonts } from '#/app/theme'
import { makeIcon } from '#/ui/icons/makeIcon'
import { SwitchComponent } from '#/ui/SwitchComponent'
import { Text } from '#/ui/Text'
import { Title } from '#/ui/Title'
import { Touchable } from '#/ui/Touchable'
import { CameraWithPlus } from './CameraWithPlus'
import { everyIssue, type IssueCode } from './issueCodes'

interface Props {
  /** Photos of the product go with the report. */
  withPhoto: boolean
  onSubmit: (issues: IssueCode[]) => void
}

export function IssuesListOptions({ withPhoto, onSubmit }: Props) {
  const [chosen, setChosen] = useState<IssueCode[]>([])
  /** "Everything" is ticked only by its own press, whatever else is chosen. */
  const [isEverything, setIsEverything] = useState(false)

  const toggle = (issue: IssueCode) => {
    if (!chosen.includes(issue)) {
      setChosen([...chosen, issue])
      return
    }
    setChosen(chosen.filter(other => other !== issue))
    setIsEverything(false)
  }

  const toggleEverything = () => {
    setChosen(isEverything ? [] : everyIssue)
    setIsEverything(!isEverything)
  }

  return (
    <View style={styles.options}>
      <Title role="heading" style={styles.title}>
        What's wrong?
      </Title>
      <CheckRow label="Everything (Wrong Item)" isChecked={isEverything} onPress={toggleEverything} />
      {issues.map(({ label, value }) => (
        <CheckRow
          key={value}
          label={label}
          isChecked={chosen.includes(value)}
          onPress={() => toggle(value)}
        />
      ))}
      <SwitchComponent
        label="Incorrectly Approved"
        value={chosen.includes('incorrectly_approved')}
        onChange={() => toggle('incorrectly_approved')}
        withNegative={false}
        containerStyle={styles.switch}
        labelTextStyle={styles.label}
      />
      <Touchable onPress={() => onSubmit(chosen)} style={styles.submit}>
        <Text maxFontSizeMultiplier={1.5} style={styles.submitLabel}>
          {withPhoto ? 'Submit a photo' : 'Submit Issue'}
        </Text>
        {withPhoto && <CameraWithPlus size={48} color={Colors.accent} />}
      </Touchable>
    </View>
  )
}

interface CheckRowProps {
  label: string
  isChecked: boolean
  onPress: () => void
}

const CheckRow = ({ label, isChecked, onPress }: CheckRowProps) => (
  <Touchable role="checkbox" aria-checked={isChecked} aria-label={label} onPress={onPress} style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.box}>{isChecked && <Tick size={36 * Fonts.fontScale} />}</View>
  </Touchable>
)

const Tick = makeIcon({
  width: 20,
  height: 20,
  viewBox: '0 0 500 500',
  fill: 'textSecondary',
  lines: ['M130 260L220 345L385 150'],
  lineWidth: 48,
})

const boxSide = 26 * Fonts.fontScale

const styles = StyleSheet.create({
  options: { gap: 8 },
  title: { marginBottom: 8, fontWeight: Fonts.weight.bold },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
  },
  label: {
    flexShrink: 1,
    color: Colors.textSecondary,
    fontSize: Fonts.size.base,
    lineHeight: 22,
    fontWeight: Fonts.weight.default,
  },
  box: {
    width: boxSide,
    height: boxSide,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.charcoal,
  },
  switch: { minHeight: 44, backgroundColor: Colors.transparent },
  submit: {
    minHeight: 56,
    marginTop: 16,
    paddingHorizontal: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    borderWidth: 1,
    borderRadius: 50,
    borderColor: Colors.accent,
    backgroundColor: Colors.white,
  },
  submitLabel: { color: Colors.accent, fontSize: Fonts.size.input, fontWeight: Fonts.weight.semiBold },
})
