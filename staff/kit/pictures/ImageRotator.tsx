interface Props {
  /** Address of the photo. */
  image: string
  /** Takes the address of the cut photo, which is one of the device. */
  setImage: (image: string) => void
}

/** The button over a photo that opens it for cutting. */
export const ImageRotator = (_props: Props) => null
