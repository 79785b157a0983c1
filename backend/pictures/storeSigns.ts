/**
 * Holds the sign of each listed store, a color and an emblem, and finds it by the store's name.
 * The emblems are SVG strings put together once, when the module loads, from three small helpers
 * for strokes, filled paths and discs. Whoever draws a sign supplies the colored ground and scales
 * the emblem.
 */
const CREAM = '#FFFDF6'

/**
 * Without `fill="none"` SVG would fill the area that an open path encloses with black.
 */
const line = (path: string, width = 7, color = CREAM) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`

const fill = (path: string, color = CREAM) => `<path d="${path}" fill="${color}"/>`

const disc = (x: number, y: number, radius: number, color: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`

/**
 * `color` is the ground on which the emblem lies, so the cream default of the helpers has to stand
 * out against it.
 */
interface StoreSign {
  color: string
  /** Drawn on a square of 100. */
  emblem: string
}

/** The striped awning of a market. */
const awning = [
  fill('M18 14h64l10 30H8z'),
  fill('M34 14h10l-3 30H25zM56 14h10l9 30H59z', '#F7C873'),
  fill(
    'M8 44h21q0 11-10.5 11T8 44zM29 44h21q0 11-10.5 11T29 44zM50 44h21q0 11-10.5 11T50 44zM71 44h21q0 11-10.5 11T71 44z',
  ),
  line('M18 60v28h64V60'),
].join('')

/**
 * The keys must match a store's name exactly, including capitals and "&". Within an emblem later
 * shapes cover earlier ones. A shape in the sign's own color looks cut out, like the road of
 * Harrowfield Lane in #A86412, so such colors have to change together with `color`.
 */
const signs: Record<string, StoreSign> = {
  'Corner & Crate': {
    color: '#B5432E',
    emblem: `${disc(32, 38, 15, '#FFD08A')}${disc(66, 36, 17, '#FFD08A')}${line('M66 20q2-8 9-10', 5)}${fill('M10 46h80v12H10zM14 62h72v11H14zM14 77h72v11H14z')}`,
  },
  'Marlow Market': { color: '#155E75', emblem: awning },
  'Greenlamp Foods': {
    color: '#2F6B3A',
    emblem: `${line('M36 22a14 14 0 0 1 28 0', 6)}${fill('M30 24h40l6 10H24zM26 80h48v10H26z')}${line('M30 34v46M70 34v46', 6)}${fill('M50 76c-18-10-15-26 0-36 15 10 18 26 0 36z', '#B7E07A')}`,
  },
  'Barrow & Barn': {
    color: '#7A2848',
    emblem: `${fill('M50 8l34 22 6 20v40H10V50l6-20z')}${fill('M34 54h32v36H34z', '#E98A9F')}${line('M34 54l32 36M66 54L34 90', 5)}${disc(50, 34, 8, '#E98A9F')}`,
  },
  'Harrowfield Lane': {
    color: '#A86412',
    emblem: `${disc(50, 36, 24, '#FFDF7E')}${fill('M4 58q46-26 92 0v32H4z')}${fill('M46 47h8l18 43H28z', '#A86412')}${line('M50 58v5M50 72v8', 4)}`,
  },
  'Tuckaway Grocers': {
    color: '#64409A',
    emblem: `${line('M24 46a26 32 0 0 1 52 0')}${fill('M38 44c-14-8-12-22 0-30 12 8 14 22 0 30zM62 44c-12-6-10-18 2-24 8 8 8 18-2 24z', '#B9E48A')}${fill('M8 44h84l-10 40q-2 6-8 6H26q-6 0-8-6z')}${line('M34 56l3 22M50 56v22M66 56l-3 22', 5, '#64409A')}`,
  },
  'Wickgate Provisions': {
    color: '#24376F',
    emblem: `${line('M16 90V46a34 34 0 0 1 68 0v44', 8)}${fill('M30 90V52l6-8 6 8v38zM44 90V44l6-8 6 8v46zM58 90V52l6-8 6 8v38z', '#9CC4F5')}${line('M26 68h48', 6)}`,
  },
  'Penny Larder': {
    color: '#0F7A6C',
    emblem: `${fill('M28 10h44v13H28z')}${fill('M26 27h48q12 6 12 18v34q0 12-12 12H26q-12 0-12-12V45q0-12 12-18z')}${disc(50, 58, 20, '#F5C04A')}${line('M50 48v20M44 52h6', 6)}`,
  },
}

/**
 * A store without an entry gets the awning on #155E75, the same sign as Marlow Market, so callers
 * needn't handle a missing one.
 */
export const signOf = (storeName: string): StoreSign =>
  signs[storeName] ?? { color: '#155E75', emblem: awning }
