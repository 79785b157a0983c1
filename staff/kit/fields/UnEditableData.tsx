interface Props {
  title: string
  value?: string | number | null
  light?: boolean
}

/** A value that staff can copy but not change. */
export const UnEditableData = (_props: Props) => null
