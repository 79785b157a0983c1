import { Colors } from '#/app/theme'
import { FieldBlock, FieldValue } from './FieldBlock'

interface Props {
  title: string
  value?: string | number | null
  light?: boolean
}

/** A value that staff can copy but not change. */
export const UnEditableData = ({ title, value, light }: Props) => (
  <FieldBlock title={title} light={light}>
    <FieldValue selectable selectionColor={Colors.accent}>
      {value}
    </FieldValue>
  </FieldBlock>
)
