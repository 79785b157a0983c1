import { select } from 'typed-redux-saga'
import { showGeneralNetworkErrorToast } from '#/app/api/networkToasts'
