import { StyleSheet } from 'react-native'
import { useLayoutAnimationAfterMount } from '#/app/layoutAnimation'
import { AddButton } from '#/staff/kit/fields/AddButton'
import { FieldBlock } from '#/staff/kit/fields/FieldBlock'
import { InputField } from '#/staff/kit/fields/InputField'
import { RemovableRow } from '#/staff/kit/fields/RemovableRow'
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
        <RemovableRow
          key={key}
          name={text || 'tag'}
          onRemove={() => onChange(value.filter(tag => tag.key !== key))}
        >
          <InputField
            placeholder="Enter new tag"
            autoCapitalize="none"
            autoCorrect={false}
            value={text}
            onChange={typed => write(key, typed)}
            containerStyle={styles.field}
          />
        </RemovableRow>
      ))}
    </FieldBlock>
  )
}

const styles = StyleSheet.create({
  field: { paddingVertical: 12, paddingHorizontal: 12, borderBottomWidth: 0, borderRadius: 8 },
})
