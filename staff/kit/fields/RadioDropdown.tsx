interface Props<Value> {
  title: string
  items: readonly { label: string; value: Value }[]
  value?: Value
  onChange: (value: Value) => void
  /** With it, a cross takes the choice away. */
  onClear?: () => void
}

/** One choice out of a few, each with a radio mark. */
export const RadioDropdown = <Value extends string | number>(_props: Props<Value>) => null
