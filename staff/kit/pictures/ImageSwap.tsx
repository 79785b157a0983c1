interface Props {
  isSwapImages: boolean
  onChange: (isSwapImages: boolean) => void
}

/** The switch that gives each of the two photos the other's place. It floats over them. */
export const ImageSwap = (_props: Props) => null
