/** The marks of the staff's forms. */
export const RadioIcon = (_props: { isActive?: boolean; width?: number; height?: number }) => null
export const TapIcon = () => null
/** Takes a product out of a queue as an exception. */
export const Exception = () => null
/** Marks a product as questionable. */
export const Doubt = (_props: { size?: number }) => null
