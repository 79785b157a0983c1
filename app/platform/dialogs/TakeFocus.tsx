/** Fingers need no focus. */
export const TakeFocus = () => null
