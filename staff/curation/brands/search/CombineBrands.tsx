import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { Close } from '#/ui/icons'
import { makeIcon } from '#/ui/icons/makeIcon'
import { shadow } from '#/ui/shadow'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import type { Group } from './useCombineBrands'

export const groupNames: Record<Group, string> = {
  replaced: 'Brands to replace',
  replacement: 'Replacement brand',
}

interface Props {
  isOn: boolean
  /** The group to which a press adds a brand. */
  group: Group
  onChange: (group: Group) => void
  onOpen: () => void
  onSave: () => void
  onCancel: () => void
}

/** Lets staff choose which of the found brands become one. */
export function CombineBrands({ isOn, group, onChange, onOpen, onSave, onCancel }: Props) {
  if (!isOn)
    return (
      <Touchable
        aria-label="Combine brands"
        hitSlop={HIT_SLOP_ALL_DIRECTIONS}
        onPress={onOpen}
        style={styles.opener}
      >
        <CombineIcon size={20} color={Colors.accent} />
      </Touchable>
    )

  return (
    <View style={styles.panel}>
      <Text style={styles.text}>
        Combine Brands mode.{'\n'}Please select
        <Text style={styles.active}> {groupNames[group]}</Text>
      </Text>
      <View role="radiogroup" style={styles.row}>
        {(['replaced', 'replacement'] as const).map(name => (
          <Touchable
            key={name}
            role="radio"
            aria-checked={name === group}
            onPress={() => onChange(name)}
            style={[styles.group, name === group && styles.activeGroup]}
          >
            <Text style={[styles.name, name === group && styles.active]}>{groupNames[name]}</Text>
          </Touchable>
        ))}
      </View>
      <View style={styles.row}>
        <Touchable aria-label="Combine" onPress={onSave} style={styles.button}>
          <TickIcon color={Colors.accent} />
        </Touchable>
        <Touchable aria-label="Stop combining" onPress={onCancel} style={styles.button}>
          <Close size={16} width={1.4} color={Colors.gray} />
        </Touchable>
      </View>
    </View>
  )
}

const TickIcon = makeIcon({
  width: 24,
  height: 24,
  color: 'black',
  lines: ['M4.5 12.5L9.5 17.5L19.5 7'],
  lineWidth: 2.2,
})

/** Two sheets that become one. */
const CombineIcon = makeIcon({
  width: 24,
  height: 24,
  viewBox: '0 0 24 24',
  color: 'black',
  lines: [
    'M3 3H9V9H3Z',
    'M15 15H21V21H15Z',
    'M13 5H18V11M15 8.5L18 11.5L21 8.5',
    'M11 19H6V13M9 15.5L6 12.5L3 15.5',
  ],
  lineWidth: 2,
})

const styles = StyleSheet.create({
  opener: {
    alignSelf: 'flex-end',
    marginTop: 12,
    marginRight: 24,
    padding: 8,
    borderRadius: 8,
    backgroundColor: Colors.white,
    ...shadow.container,
  },
  panel: { gap: 12, paddingVertical: 14, paddingHorizontal: 24, backgroundColor: Colors.white },
  text: { fontSize: Fonts.size.medium, textAlign: 'center' },
  active: { fontSize: Fonts.size.medium, color: Colors.accent, fontWeight: Fonts.weight.semiBold },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  group: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.primaryBorder,
  },
  activeGroup: { borderColor: Colors.accent },
  name: { fontSize: Fonts.size.medium, color: Colors.underReview, textAlign: 'center' },
  button: { width: 64, height: 36, alignItems: 'center', justifyContent: 'center' },
})
