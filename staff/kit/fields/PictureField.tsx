interface Props {
  /** Address of the picture, if there is one. */
  value?: string
  /** What it is: "Logo" asks to add or to change the logo. */
  name: string
  /** A round logo, or the wide ground of a card. */
  isWide?: boolean
  /** Longest side that is sent, in pixels. */
  size?: number
  /** Takes the address on the device, and the name of the file. */
  onChange: (value: string, fileName: string) => void
}

/** The picture of a record, which a press replaces by one of the photo library. */
export const PictureField = (_props: Props) => null
