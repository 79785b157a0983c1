/*
 * Composes whole pictures as SVG markup: tiles and discs of food, round signs for brands and
 * stores, a filled bag, a wide banner and the first frame of a video. A function here picks its
 * colors by name, lays down a ground, sets small drawings on it through `put` and adds any
 * lettering through `centeredText`. The small drawings come from `foods` or `signOf` and are made
 * on a square of 100. The result is a `Drawing`, markup with its size, that is not yet rendered.
 * SVG paints in order, so the order within the templates decides what covers what.
 */
import { brandColorOf, hash, paletteOf } from './colors'
import { foods } from './foods'
import { type Drawing, onSquare } from './render'
import { signOf } from './storeSigns'
import { centeredText } from './text'

const grounds = ['#FFE3CC', '#DFF0D3', '#D8EAF8', '#FBDAE0', '#E9DFF5', '#FFF0C2', '#D2EEE8']
/**
 * The same name gets the same ground wherever it is drawn. The index relies on `hash` giving a
 * whole number that is not negative.
 */
const groundOf = (name: string) => grounds[hash(name) % grounds.length]

/**
 * `x` and `y` are the middle of the drawing, not its corner. `size` is the side it gets in the
 * picture, and `turned` is in degrees, clockwise when positive.
 */
interface Place {
  x: number
  y: number
  size: number
  turned?: number
}

/**
 * The transforms work from right to left: the middle (50, 50) moves to the origin, so that scaling
 * and turning happen around it, and only then does the drawing go to its place. With size 290 at
 * (200, 200) it is scaled by 2.9 and spans 55 to 345.
 */
const put = (drawing: string, { x, y, size, turned = 0 }: Place) =>
  `<g transform="translate(${x} ${y}) rotate(${turned}) scale(${size / 100}) translate(-50 -50)">${drawing}</g>`

/** Draws one food in the middle, or three with the first in front. */
const arrangeFoods = (shelves: string[]) => {
  const [first = '', second, third] = shelves.flatMap(shelf => foods[shelf] ?? [])
  // Two foods are too few for the group, so only the first is shown, large. With none, `first` is
  // empty and the ground stays bare.
  if (!second || !third) return put(first, { x: 200, y: 200, size: 290 })
  return [
    put(second, { x: 118, y: 150, size: 166, turned: -14 }),
    put(third, { x: 282, y: 150, size: 166, turned: 14 }),
    put(first, { x: 200, y: 250, size: 204 }),
  ].join('')
}

/** What stands on the shelves, on a tile with round corners. */
export const drawCategory = (name: string, shelves: string[]) =>
  onSquare(`<rect width="400" height="400" rx="96" fill="${groundOf(name)}"/>${arrangeFoods(shelves)}`)

/** What a list holds, on a disc. */
export const drawList = (name: string, shelves: string[]) =>
  onSquare(`<circle cx="200" cy="200" r="200" fill="${groundOf(name)}"/>${arrangeFoods(shelves)}`)

/** In the color of the brand's packages. */
export const drawBrand = (name: string) =>
  onSquare(`
    <circle cx="200" cy="200" r="200" fill="${brandColorOf(name)}"/>
    <circle cx="200" cy="200" r="180" fill="none" stroke="#FFE3A8" stroke-width="5"/>
    <path d="M200 70c36 20 36 48 0 68-36-20-36-48 0-68z" fill="#FFE3A8"/>
    ${centeredText(name, { x: 50, y: 146, width: 300, height: 136 }, 66, '#FFFDF6')}
    <path d="M145 304h110" stroke="#FFE3A8" stroke-width="7" stroke-linecap="round"/>`)

/** The round sign over the door of a store. */
export const drawStore = (name: string) => {
  const { color, emblem } = signOf(name)
  return onSquare(`
    <circle cx="200" cy="200" r="200" fill="${color}"/>
    ${put(emblem, { x: 200, y: 136, size: 170 })}
    ${centeredText(name, { x: 54, y: 226, width: 292, height: 104 }, 54, '#FFFDF6')}`)
}

/** A full shopping bag from a store. */
export const drawBag = (name: string, storeName: string) => {
  const { color, emblem } = signOf(storeName)
  const kinds = ['Bread', 'Frozen Vegetables', 'Milk', 'Pasta Sauce', 'Oils & Vinegars', 'Juice', 'Cheese']
  // Steps of 0, 2 and 4 around seven kinds can't meet, so the three foods always differ. A hash of
  // 5 gives places 5, 0 and 2: Juice, Bread and Milk.
  const [left = '', middle = '', right = ''] = [0, 1, 2].map(
    step => foods[kinds[(hash(name) + step * 2) % kinds.length] ?? ''],
  )
  // The foods come before the bag, whose front starts at y 168 and hides their lower ends. Painted
  // later, they would lie on the bag instead of standing in it.
  return onSquare(`
    <circle cx="200" cy="200" r="200" fill="${groundOf(name)}"/>
    ${put(middle, { x: 204, y: 108, size: 128 })}
    ${put(left, { x: 138, y: 136, size: 118, turned: -12 })}
    ${put(right, { x: 268, y: 138, size: 118, turned: 12 })}
    <path d="M92 168h216l-12 168q-1 14-15 14H119q-14 0-15-14z" fill="${color}"/>
    <path d="M92 168h216l-2 24H94z" fill="#000" fill-opacity=".16"/>
    <path d="M150 184v-36a50 50 0 0 1 100 0v36" fill="none" stroke="${color}" stroke-width="11" stroke-linecap="round"/>
    ${put(emblem, { x: 200, y: 268, size: 120 })}`)
}

/** A wide picture whose left side stays calm, for text. */
export const drawBanner = (name: string, shelves: string[]): Drawing => {
  const { main } = paletteOf(name)
  // Gaps are filled with the first food: a single one appears three times, and of two the first
  // appears twice.
  const [first = '', second = first, third = first] = shelves.flatMap(shelf => foods[shelf] ?? [])
  const content = `
    <rect width="600" height="400" fill="${main}"/>
    ${put(second, { x: 390, y: 106, size: 150, turned: -14 })}
    ${put(third, { x: 532, y: 128, size: 150, turned: 14 })}
    ${put(first, { x: 462, y: 268, size: 200 })}`
  return { content, width: 600, height: 400 }
}

/** The first frame of a video, with its title. */
export const drawVideo = (title: string, subject: string): Drawing => {
  const { main, dark } = paletteOf(title)
  // The subject may be a shelf or a store; if it is neither, `signOf` still supplies an emblem.
  // The title's box ends at x 296, left of the slanted edge, which is at x 316 where the box ends
  // at y 240.
  const content = `
    <rect width="640" height="360" fill="${main}"/>
    <path d="M0 0h372l-84 360H0z" fill="${dark}"/>
    ${put(foods[subject] ?? signOf(subject).emblem, { x: 474, y: 180, size: 230 })}
    ${centeredText(title, { x: 26, y: 40, width: 270, height: 200 }, 44, '#FFFDF6')}
    <circle cx="161" cy="290" r="36" fill="#FFFDF6"/><path d="M151 270l32 20-32 20z" fill="${dark}"/>`
  return { content, width: 640, height: 360 }
}
