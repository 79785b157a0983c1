import type { ServerReply, TokenResponse } from '#/app/api/replies'
import { PROFILE_CLEAR, PROFILE_DETAILS_GET, PROFILE_GET } from '#/app/store/actionTypes'
import { type Action, familyActions } from '#/app/store/buildAction'

export interface RoleFlags {
  isAdmin: boolean
  isManager: boolean
  isVIPUser: boolean
  isDataEntry: boolean
  isPromotedDataEntry: boolean
  roles: string[]
  profileId: number | null
  isSuperScanner: boolean
}

export interface ProfileDetails {
  firstname: string | null
  lastname: string | null
  zipcode: string | null
  birthDate: string | null
  gender: string | null
  phoneNumber: string | null
  email: string | null
}

export interface ProfileState extends RoleFlags, ProfileDetails {
  isFetching: boolean
  isFetchingDetails: boolean
  found: boolean
}

const NO_DETAILS: Readonly<ProfileDetails> = {
  firstname: null,
  lastname: null,
  zipcode: null,
  birthDate: null,
  gender: null,
  phoneNumber: null,
  email: null,
}

export const INITIAL_STATE: Readonly<ProfileState> = {
  isAdmin: false,
  isManager: false,
  isVIPUser: false,
  isDataEntry: false,
  isPromotedDataEntry: false,
  roles: [],
  isFetching: false,
  profileId: null,
  isFetchingDetails: false,
  found: false,
  isSuperScanner: false,
  ...NO_DETAILS,
}

export const getProfileActions = familyActions<TokenResponse, RoleFlags>(PROFILE_GET)
export const getProfileDetailsActions = familyActions<void, ServerReply & Partial<ProfileDetails>>(
  PROFILE_DETAILS_GET,
)

/** The role flags of the signed-in user, and the details that the account screens show. */
export const profile = (state: ProfileState = INITIAL_STATE, { type, payload }: Action): ProfileState => {
  switch (type) {
    case PROFILE_GET.REQUEST:
      return { ...state, isFetching: true }
    case PROFILE_GET.SUCCESS:
      return { ...state, ...(payload as RoleFlags), isFetching: false }
    case PROFILE_GET.FAILURE:
      return { ...state, isFetching: false }
    case PROFILE_DETAILS_GET.REQUEST:
      return { ...state, isFetchingDetails: true }
    case PROFILE_DETAILS_GET.SUCCESS:
      // The answer lacks what is empty, and an old value would come back with the next save.
      return {
        ...state,
        ...NO_DETAILS,
        ...(payload as Partial<ProfileDetails>),
        found: true,
        isFetchingDetails: false,
      }
    case PROFILE_DETAILS_GET.FAILURE:
      return { ...state, found: false, isFetchingDetails: false }
    case PROFILE_CLEAR:
      return { ...INITIAL_STATE }
    default:
      return state
  }
}
