import { createSlice } from '@reduxjs/toolkit'

/**
 * How often the user's allergens were saved. What was requested before the last time may lack a warning: open products
 * and the ingredient guide load again.
 */
const slice = createSlice({
  name: 'allergenSaves',
  initialState: 0,
  reducers: { allergensSaved: count => count + 1 },
})

export const { allergensSaved } = slice.actions
export const allergenSaves = slice.reducer
