import { createReducer } from '@reduxjs/toolkit'
import { call, put } from 'typed-redux-saga'
import { apiClient } from '#/app/api/apiClient'
import { endpointSchema, queryOf } from '#/app/api/endpointSchema'
import { headerGenerator } from '#/app/api/headers'
import { showGeneralNetworkErrorToast } from '#/app/api/networkToasts'
import { type ServerReply, succeeded } from '#/app/api/replies'
import { GET_SCAN_STATISTICS_RANGE } from '#/app/store/actionTypes'
import { type Action, familyActions } from '#/app/store/buildAction'
import { watch } from '#/app/store/watch'
import type { DateRange } from '#/staff/kit/lists/DateRangePicker'

interface Reply extends ServerReply {
  total?: number
}

export const getScanStatisticsRangeAction = familyActions<DateRange, Reply>(GET_SCAN_STATISTICS_RANGE)
const { request, success, failure } = getScanStatisticsRangeAction

interface State {
  isFetching: boolean
  /** Missing until an answer has come. */
  total?: number
}

/** How often shoppers have scanned on some days. */
export const scanRange = createReducer({ isFetching: false } as State, builder =>
  builder
    .addCase(request, () => ({ isFetching: true }))
    .addCase(success, (_state, { payload: { total } }) => ({ isFetching: false, total }))
    .addCase(failure, () => ({ isFetching: false })),
)

function* getScanRange({ payload: { start, end } }: Action<DateRange>) {
  try {
    const reply = yield* call(
      apiClient.call<Reply>,
      endpointSchema.admin.getScansInDateRange.withParams(queryOf({ start, end })),
      yield* headerGenerator(),
    )
    if (!succeeded(reply)) throw reply
    yield* put(success(reply))
  } catch (error) {
    // The row shows 0, which looks like a real count.
    showGeneralNetworkErrorToast()
    yield* put(failure(error))
  }
}

export const scanRangeWatchers = [watch(request, getScanRange)]
