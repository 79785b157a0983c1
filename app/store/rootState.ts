/** The type of the whole app's state, which `shell/` puts together, for files that read a part of it. */
export type { AppDispatch } from '#/shell/createAppStore'
export type { RootState } from '#/shell/rootReducer'
