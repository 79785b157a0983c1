import { createReducer, type Reducer } from '@reduxjs/toolkit'
import { type Id, isSameId } from '#/app/ids'
import { actionCreator } from '#/app/store/buildAction'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'

/** What a queue holds so that staff can choose several of its products, to decide on them at once. */
const fields = { isMultiSelectActive: false, selectedAmount: 0 }

type Selectable = typeof fields & { products: EmployeeProduct[] }

/** The selection of one queue. The action types are that queue's own. */
export const createSelection = (types: { item: string; mode: string }) => {
  const toggleItemSelect = actionCreator(types.item, (id: Id) => ({ id }))
  /** Turning it off clears the selection. */
  const toggleMultiSelect = actionCreator(types.mode, (enabled: boolean) => ({ enabled }))

  const select = createReducer({ ...fields, products: [] } as Selectable, builder =>
    builder
      .addCase(toggleItemSelect, (state, { payload }) => {
        const product = state.products.find(({ id }) => isSameId(id, payload.id))
        if (!product) return
        product.isSelected = !product.isSelected
        state.isMultiSelectActive = true
      })
      .addCase(toggleMultiSelect, (state, { payload }) => {
        state.isMultiSelectActive = payload.enabled
        if (!payload.enabled) for (const product of state.products) product.isSelected = false
      }),
  )

  /**
   * Selected products also leave the list by decisions and new pages, so they are counted whenever it changes. An
   * empty list, as at the start of a reload, ends the selection.
   */
  const withSelection =
    <State extends Selectable>(reducer: Reducer<State>): Reducer<State> =>
    (state, action) => {
      const next = select(reducer(state, action), action) as State
      if (next.products === state?.products) return next
      return {
        ...next,
        isMultiSelectActive: next.isMultiSelectActive && next.products.length > 0,
        selectedAmount: next.products.filter(({ isSelected }) => isSelected).length,
      }
    }

  return { fields, toggleItemSelect, toggleMultiSelect, withSelection }
}
