/** The state of the whole app, which `shell/` puts together, for whoever reads a part of it. Types alone. */
export type { AppDispatch } from '#/shell/createAppStore'
export type { RootState } from '#/shell/rootReducer'
