/** The server sends numbers. Links hold text. */
export type Id = number | string

export const isSameId = (one?: Id | null, other?: Id | null) => String(one) === String(other)
