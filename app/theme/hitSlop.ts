/** What a finger hits with ease. */
export const TOUCH_SIZE = 44

/** Small buttons take touches this far beyond what is drawn. */
export const HIT_SLOP = 10
export const HIT_SLOP_ALL_DIRECTIONS = { top: HIT_SLOP, bottom: HIT_SLOP, left: HIT_SLOP, right: HIT_SLOP }
