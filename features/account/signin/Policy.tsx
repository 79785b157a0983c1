import { StyleSheet, View } from 'react-native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { Colors, Fonts } from '#/app/theme'
import { ErrorText } from '#/ui/inputs/ErrorText'
import { MultiSelectPollItem } from '#/ui/MultiSelectPollItem'
import { Text } from '#/ui/Text'

/** One tick for each document that a new user agrees to. */
export interface Consents {
  policy: boolean
  terms: boolean
}

interface Props {
  checked: Consents
  setChecked: (checked: Consents) => void
  /** Says that a tick is missing. */
  error: string
  isPolicyAccepted: boolean | null
}

/** Asks a new user to agree to the policy and the terms. */
export function Policy({ checked, setChecked, error, isPolicyAccepted }: Props) {
  const navigation = useAppNavigation<'LoginScreen'>()
  if (isPolicyAccepted) return null

  const tick = (document: keyof Consents, isTicked: boolean) =>
    setChecked({ ...checked, [document]: isTicked })

  return (
    <View style={styles.consents}>
      <ErrorText data={error} />
      <Consent
        document="policy"
        isTicked={checked.policy}
        onTick={tick}
        text="I have read and agree to the"
        title="Privacy Policy"
        onOpen={() => navigation.navigate('UpdatedPrivacyPolicyScreen', { withoutAcceptButton: true })}
      />
      <Consent
        document="terms"
        isTicked={checked.terms}
        onTick={tick}
        text="I have read and accept the"
        title="End User License Agreement"
        end="."
        onOpen={() => navigation.navigate('TermsAndConditions')}
      />
    </View>
  )
}

interface ConsentProps {
  document: keyof Consents
  isTicked: boolean
  onTick: (document: keyof Consents, isTicked: boolean) => void
  text: string
  title: string
  end?: string
  onOpen: () => void
}

/** The title is a link of its own under the row that is ticked, so that screen readers reach both. */
const Consent = ({ document, isTicked, onTick, text, title, end, onOpen }: ConsentProps) => (
  <View>
    <MultiSelectPollItem
      value={document}
      selected={isTicked}
      onSelect={onTick}
      itemStyle={styles.row}
      optionText={
        <Text aria-label={`${text} ${title}`} style={styles.text}>
          {text}
        </Text>
      }
    />
    <Text style={styles.title}>
      <Text role="link" onPress={onOpen} style={styles.link}>
        {title}
      </Text>
      {end}
    </Text>
  </View>
)

const GAP = 12

const styles = StyleSheet.create({
  consents: { marginTop: 'auto', gap: 4 },
  /** The space above the words takes touches too. */
  row: { padding: 0, paddingTop: 12, gap: GAP, borderBottomWidth: 0 },
  text: { flexShrink: 1, fontSize: Fonts.size.medium, lineHeight: 20 },
  title: { marginLeft: 20 * Fonts.fontScale + GAP, fontSize: Fonts.size.medium, lineHeight: 20 },
  link: {
    fontSize: Fonts.size.medium,
    lineHeight: 20,
    color: Colors.linkText,
    textDecorationLine: 'underline',
  },
})
