interface Props {
  isThanksModalVisible: boolean
  handleCloseThanksModal: () => void
  imagePackageUrl?: string
  imageIngredientUrl?: string
}

/** Thanks for photos that have just been sent, and shows them. */
export function ThanksModal(_props: Props) {
  return null
}
