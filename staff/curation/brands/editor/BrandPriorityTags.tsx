import { StyleSheet, View } from 'react-native'
import { useLayoutAnimationAfterMount } from '#/app/layoutAnimation'
import { AddButton } from '#/staff/kit/fields/AddButton'
import { FieldBlock } from '#/staff/kit/fields/FieldBlock'
import { InputField } from '#/staff/kit/fields/InputField'
import { RemoveButton } from '#/staff/kit/fields/RemoveButton'
import { newTag, type Tag } from './brandForm'

interface Props {
  value: Tag[]
  onChange: (tags: Tag[]) => void
}

/** The words for which a brand's products come first. */
export function BrandPriorityTags({ value, onChange }: Props) {
  useLayoutAnimationAfterMount(value.length)
  const write = (written: string, text: string) =>
    onChange(value.map(tag => (tag.key === written ? { ...tag, text } : tag)))

  return (
    <FieldBlock
      title="Priority Tags"
      light
      action={<AddButton title="Priority Tags" onPress={() => onChange([...value, newTag()])} />}
    >
      {value.map(({ key, text }) => (
        <View key={key} style={styles.row}>
          <InputField
            placeholder="Enter new tag"
            autoCapitalize="none"
            autoCorrect={false}
            value={text}
            onChange={typed => write(key, typed)}
            containerStyle={styles.field}
          />
          <RemoveButton name={text || 'tag'} onPress={() => onChange(value.filter(tag => tag.key !== key))} />
        </View>
      ))}
    </FieldBlock>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1, width: 'auto', paddingVertical: 12, paddingHorizontal: 0 },
})
