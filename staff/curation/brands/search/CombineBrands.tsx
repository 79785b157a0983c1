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
  /** Takes the brands that are pressed. */
  group: Group
  onChange: (group: Group) => void
  onOpen: () => void
  onSave: () => void
  onCancel: () => void
}

/** Turns the found brands into a choice of those that become one. */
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
        Combine Brands mode. Please select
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
          <Close size={16} color={Colors.gray} />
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
    'M4 2.5H9A1.5 1.5 0 0 1 10.5 4V9A1.5 1.5 0 0 1 9 10.5H4A1.5 1.5 0 0 1 2.5 9V4A1.5 1.5 0 0 1 4 2.5Z',
    'M15 13.5H20A1.5 1.5 0 0 1 21.5 15V20A1.5 1.5 0 0 1 20 21.5H15A1.5 1.5 0 0 1 13.5 20V15A1.5 1.5 0 0 1 15 13.5Z',
    'M14.5 6.5H16A1.5 1.5 0 0 1 17.5 8V10M15.5 8.2L17.5 10.2L19.5 8.2',
    'M9.5 17.5H8A1.5 1.5 0 0 1 6.5 16V14M8.5 15.8L6.5 13.8L4.5 15.8',
  ],
  lineWidth: 1.8,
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
  active: { color: Colors.accent, fontWeight: Fonts.weight.semiBold },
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
