import { UserRoles } from '#/app/statuses'
import { SAMPLE_PASSWORD, sampleAccounts } from '#/backend/accounts'
import type { Records } from './createRecords'
import type { Product, User } from './types'

export const createUser = (id: number, details: Partial<User>): User => ({
  id,
  roles: [UserRoles.user],
  firstname: null,
  lastname: null,
  zipcode: null,
  birthDate: null,
  gender: null,
  phoneNumber: null,
  isEmailVerified: false,
  isSuperScanner: false,
  answers: [],
  allergenIds: [],
  scannedIds: [],
  deviceType: null,
  deviceTokens: [],
  ...details,
})

const deviceOf = (index: number) => (index % 3 ? 'ios' : 'android')

/** Extra people, who only make the list of users long. */
const crowd = [
  'Mabel Quill',
  'Jasper Thorne',
  'Odette Marsh',
  'Silas Bramley',
  'Tamsin Vale',
  'Rufus Ainsley',
  'Linnea Frost',
  'Dorian Peake',
]

const createCrowd = () => [
  ...crowd.map((name, index) => {
    const [firstname, lastname] = name.split(' ')
    return createUser(200_301 + index, {
      email: `${name.toLowerCase().replace(' ', '.')}@home.example`,
      firstname,
      lastname,
      password: SAMPLE_PASSWORD,
      isEmailVerified: index % 4 > 0,
      deviceType: deviceOf(index),
    })
  }),
  createUser(200_351, { email: 'no.name@home.example' }),
  createUser(200_352, { roles: [UserRoles.guest], deviceType: 'ios' }),
  createUser(200_353, { roles: [UserRoles.guest], deviceType: 'android' }),
]

/** All sample users. Only the first has scanned products. */
export const sampleUsers = (products: Product[]) => [
  ...sampleAccounts.map(({ id, email, firstname, lastname, roles, isEmailVerified = true }, index) =>
    createUser(id, {
      roles: [...roles],
      email,
      firstname,
      lastname,
      isEmailVerified,
      password: SAMPLE_PASSWORD,
      zipcode: '97205',
      birthDate: new Date(Date.UTC(1988 - index, 3 + index, 17 + index)).toISOString(),
      phoneNumber: `+15035550${142 + index}`,
      scannedIds: index ? [] : products.slice(30, 60).map(({ id }) => id),
      deviceType: deviceOf(index),
    }),
  ),
  ...createCrowd(),
]

export const addUser = (records: Records, details: Partial<User>) => {
  const user = createUser(records.nextId(), details)
  records.users.push(user)
  return user
}

/** Guests are known by their number: what their device sends is as good as a password. */
export const usernameOf = ({ id, email }: User) => email ?? `guest-${id}`

export const findByEmail = ({ users }: Records, email: string) =>
  users.find(user => user.email?.toLowerCase() === email.toLowerCase())

/** Removes the user's lists too. */
export const removeUser = (records: Records, { id }: User) => {
  records.users = records.users.filter(user => user.id !== id)
  records.lists = records.lists.filter(list => list.ownerId !== id)
}
