/*
 * Holds the accounts that can be signed in to, together with the one password they share. The
 * array is plain data: each entry names its roles through `UserRoles`, and the optional flags mark
 * the few people who differ from the usual. One entry carries two roles at once, so code that
 * reads `roles` can't rely on a single one. Tests sign in by these emails, so a changed email
 * breaks them.
 */
import { UserRoles } from '#/app/statuses'
import type { Role } from './records/types'

/** One password for all sample accounts. */
export const SAMPLE_PASSWORD = 'groceries'

/**
 * Both flags are literal types: an entry can state only the exception, and `isCollector: false`
 * doesn't compile.
 */
interface SampleAccount {
  id: number
  email: string
  firstname: string
  lastname: string
  roles: Role[]
  /**
   * Compare with `=== false`. A check for a falsy value would also catch the entries that leave
   * the flag out.
   */
  isEmailVerified?: false
  /** Has 601 favourites and a list of 500 products. */
  isCollector?: true
}

/** The people who can sign in as soon as the backend runs. Guests need no account. */
export const sampleAccounts: SampleAccount[] = [
  {
    id: 200101,
    email: 'shopper@home.example',
    firstname: 'Mira',
    lastname: 'Holloway',
    roles: [UserRoles.user],
  },
  {
    id: 200102,
    email: 'vip@home.example',
    firstname: 'Oskar',
    lastname: 'Lindqvist',
    roles: [UserRoles.vip],
  },
  {
    id: 200103,
    email: 'collector@home.example',
    firstname: 'Penelope',
    lastname: 'Vance',
    roles: [UserRoles.user],
    isCollector: true,
  },
  {
    id: 200104,
    email: 'newcomer@home.example',
    firstname: 'Tobias',
    lastname: 'Ferro',
    roles: [UserRoles.user],
    isEmailVerified: false,
  },
  {
    id: 200201,
    email: 'dataentry@work.example',
    firstname: 'Ines',
    lastname: 'Marlow',
    roles: [UserRoles.dataEntry],
  },
  {
    id: 200202,
    email: 'promoted@work.example',
    firstname: 'Ravi',
    lastname: 'Castell',
    roles: [UserRoles.promotedDataEntry],
  },
  {
    id: 200203,
    email: 'manager@work.example',
    firstname: 'Greta',
    lastname: 'Solberg',
    roles: [UserRoles.manager],
  },
  {
    id: 200204,
    email: 'admin@work.example',
    firstname: 'Julian',
    lastname: 'Abbott',
    roles: [UserRoles.admin],
  },
  {
    id: 200205,
    email: 'superadmin@work.example',
    firstname: 'Noor',
    lastname: 'Whitfield',
    roles: [UserRoles.superAdmin],
  },
  {
    id: 200206,
    email: 'lead@work.example',
    firstname: 'Amara',
    lastname: 'Thornbury',
    roles: [UserRoles.promotedDataEntry, UserRoles.admin],
  },
]
