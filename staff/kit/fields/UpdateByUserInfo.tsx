import type { Id } from '#/features/lists/records'

interface Props {
  /** Of the profile. */
  id?: Id | null
  title?: string
  light?: boolean
}

/** Who of the staff did something with the record, by name. */
export const UpdateByUserInfo = (_props: Props) => null
