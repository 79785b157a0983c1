import type { Action } from '@reduxjs/toolkit'
import type { RoleFlags } from './profile'

interface FirstLoads {
  forEverybody: (isQuizAnswered: boolean) => Action[]
  forRole: (flags: RoleFlags) => Action[]
}

let loads: FirstLoads

/** The requests after a sign-in belong to features, which import the session: the store hands them in. */
export const connectSession = (firstLoads: FirstLoads) => {
  loads = firstLoads
}
export const getFirstLoads = () => loads
