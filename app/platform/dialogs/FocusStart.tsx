/** Screen readers of phones find by themselves what has opened. */
export const FocusStart = () => null
