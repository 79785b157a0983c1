import type { Id } from '#/app/ids'

/** Somebody of the staff, as the server names them. Any name may be missing. */
export interface Editor {
  id: Id
  firstname?: string
  lastname?: string
  email?: string
  username?: string
}

/** Stands for everybody. */
const everybody = { label: 'Filter', value: 0 as Id }

/** The choices of a picker that narrows a list to what one person has done. */
export const getPickerUsers = (users: Editor[] = []) => [
  everybody,
  ...users.map(({ id, firstname, lastname, email, username }) => ({
    label: (firstname && lastname ? `${firstname} ${lastname}` : email || username) ?? '',
    value: id,
  })),
]
