import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Id } from '#/app/ids'
import { UPDATE_PENDING_REVIEW_PRODUCTS_STATUSES } from '#/app/store/actionTypes'
import type { Action } from '#/app/store/buildAction'
import { readStaffRecord } from '#/features/product/staffRecord'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'

const MANY_JUDGED: string = UPDATE_PENDING_REVIEW_PRODUCTS_STATUSES.SUCCESS

const withIds = (saved: string[], ids: Id[]) => [...new Set([...saved, ...ids.map(String)])]

/** The ids of all products that were saved since the app started: their records in the queues are out of date. */
const slice = createSlice({
  name: 'savedProducts',
  initialState: [] as string[],
  reducers: {
    productSaved: (saved, { payload }: PayloadAction<Id>) => withIds(saved, [payload]),
  },
  extraReducers: builder =>
    builder.addCase(MANY_JUDGED, (saved, { payload }: Action<{ products: Id[] }>) =>
      withIds(saved, payload.products),
    ),
})

export const savedProducts = slice.reducer
/** Sent for every save of an editor, by `useDecisions`. */
export const { productSaved } = slice.actions

/** For so long a listed record may be edited as it is. Colleagues work on the same products. */
const HALF_A_MINUTE = 30_000
const isRecent = (time = 0) => Date.now() - time < HALF_A_MINUTE

/**
 * Whether a listed record has to be read again before it is edited, so that people see all of it, with what a colleague
 * has saved in the meantime. `saved` is the slice above.
 */
export const isOutdated = ({ id, _class, listedAt }: EmployeeProduct, saved: string[]) =>
  _class !== undefined || saved.includes(String(id)) || !isRecent(listedAt)

/** The saves that are on their way, by product. */
const saves = new Map<string, Promise<unknown>>()

/** Makes `readProduct` wait for the save: otherwise people would edit the old product. */
export const holdReadsDuring = async (id: Id, save: Promise<unknown>) => {
  const key = String(id)
  saves.set(key, save)
  await save
  if (saves.get(key) === save) saves.delete(key)
}

/** What a list adds to the record of a product. */
const listFields = [
  'searchText',
  'imageProposals',
  'reportedIssues',
  'images',
  'ingredientImages',
  'isSelected',
  'photoRevision',
] as const satisfies (keyof EmployeeProduct)[]

/**
 * The product as the server has it now, with what the list added. All else that was listed is dropped: a colleague may
 * have emptied it. Throws if the product can't be loaded.
 */
export const readProduct = async (listed: EmployeeProduct): Promise<EmployeeProduct> => {
  await saves.get(String(listed.id))
  const added = listFields.filter(field => field in listed).map(field => [field, listed[field]])
  return { ...Object.fromEntries(added), ...(await readStaffRecord<EmployeeProduct>(listed.id)) }
}

/**
 * Reads a listed product before people open it. The function that it gives returns the record, and reads it once more
 * if that has failed or is too long ago.
 */
export const readAhead = (listed: EmployeeProduct) => {
  const startedAt = Date.now()
  const reading = readProduct(listed).catch(() => undefined)
  return async () => (isRecent(startedAt) && (await reading)) || readProduct(listed)
}
