import type { Action } from '@reduxjs/toolkit'
import type { RoleFlags } from './profile'

interface FirstLoads {
  forEverybody: (isQuizAnswered: boolean) => Action[]
  forRole: (flags: RoleFlags) => Action[]
}

let loads: FirstLoads

/** What a sign-in asks for belongs to features, which all stand on the session: the store hands it over. */
export const connectSession = (firstLoads: FirstLoads) => {
  loads = firstLoads
}
export const getFirstLoads = () => loads
