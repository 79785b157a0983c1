interface Props {
  title: string
  /** One without a name counts as none. */
  value?: { name?: string }
  onPress: () => void
  /** With it, a cross takes the value away. */
  onCancel?: () => void
}

/** A value that is picked elsewhere. */
export const DataPicker = (_props: Props) => null
