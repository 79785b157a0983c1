import type { TokenResponse } from '#/app/api/replies'
import { AUTH_CLEAR, AUTH_GET, REFRESH_TOKEN } from '#/app/store/actionTypes'
import { type Action, actionCreator } from '#/app/store/buildAction'
import type { Credentials, SignInOutcome } from './authenticate'
import type { LoginType } from './loginType'

interface AuthState {
  access_token: string | null
  token_type: string | null
  refresh_token: string | null
  expires_in: number | null
  scope: string | null
  isFetching: boolean
  email: string
  error: unknown
  profile_id: number
  is_super_scanner: boolean
  authorities: string[]
  is_email_verified: boolean
  /** The session that began with a sign-in, rather than with the stored tokens of a start. */
  signedInSession?: number
}

export const INITIAL_STATE: Readonly<AuthState> = {
  access_token: null,
  token_type: null,
  refresh_token: null,
  expires_in: null,
  scope: null,
  isFetching: false,
  email: '',
  error: null,
  profile_id: 0,
  is_super_scanner: false,
  authorities: [],
  is_email_verified: false,
}

export interface SignInRequest {
  loginType: LoginType
  data: Credentials | string
  callback?: (outcome: SignInOutcome) => void | Promise<void>
}

export const getAuthActions = {
  request: actionCreator(
    AUTH_GET.REQUEST,
    (
      loginType: LoginType,
      data: SignInRequest['data'],
      callback?: SignInRequest['callback'],
    ): SignInRequest => ({ loginType, data, callback }),
  ),
  /** New tokens of the same user come without a session. */
  success: actionCreator(AUTH_GET.SUCCESS, (answer: TokenResponse, signedInSession?: number) =>
    signedInSession === undefined ? answer : { ...answer, signedInSession },
  ),
  failure: actionCreator(AUTH_GET.FAILURE, (error: unknown) => error),
}

export const getRefreshTokenActions = {
  /** With `onStart`, the data that a start needs is loaded as well. */
  request: actionCreator(REFRESH_TOKEN.REQUEST, (onStart?: boolean) => ({ onStart })),
  success: actionCreator(REFRESH_TOKEN.SUCCESS, (answer: TokenResponse) => answer),
  failure: actionCreator(REFRESH_TOKEN.FAILURE, (error: unknown) => error),
}

/** The tokens and account facts of the signed-in user, as the token endpoint sent them. */
export const auth = (state: AuthState = INITIAL_STATE, { type, payload }: Action): AuthState => {
  switch (type) {
    case AUTH_GET.REQUEST:
    case REFRESH_TOKEN.REQUEST:
      return { ...state, isFetching: true }
    case AUTH_GET.SUCCESS:
    case REFRESH_TOKEN.SUCCESS:
      return { ...state, ...(payload as Partial<AuthState>), error: null, isFetching: false }
    case AUTH_GET.FAILURE:
    case REFRESH_TOKEN.FAILURE:
      return { ...state, error: payload, isFetching: false }
    case AUTH_CLEAR:
      return { ...INITIAL_STATE }
    default:
      return state
  }
}
