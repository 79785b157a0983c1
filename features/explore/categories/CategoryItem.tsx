interface Props {
  name: string
  image?: string
  index: number
  isLast: boolean
  onNavigateToCategoryDetails: () => void
}

/** A category as a tile of the carousel. */
export function CategoryItem(_props: Props) {
  return null
}
