import { brandColorOf } from './colors'
import { flavorOf } from './flavors'
import { onSquare } from './render'
import { centeredText } from './text'

interface Shape {
  /** Outline of the package on a square of 400. */
  body: string
  /** Lid, cap or folds, in the color of the brand unless they say otherwise. */
  parts?: string
  /** Where brand and name stand. */
  label: { x: number; y: number; width: number; height: number }
  /** The middle of the picture of what is inside. */
  picture: [x: number, y: number]
  /** Height at which the package stands, if not at the foot of the square. */
  ground?: number
}

const shapes = {
  bottle: {
    body: 'M168 78h64v18c0 28 60 36 60 84v158q0 26-26 26H134q-26 0-26-26V180c0-48 60-56 60-84z',
    parts: '<rect x="161" y="34" width="78" height="44" rx="8"/>',
    label: { x: 108, y: 154, width: 184, height: 108 },
    picture: [200, 312],
  },
  jar: {
    body: 'M114 96h172q22 10 22 36v198q0 34-34 34H126q-34 0-34-34V132q0-26 22-36z',
    parts: '<rect x="104" y="48" width="192" height="48" rx="9"/>',
    label: { x: 92, y: 136, width: 216, height: 116 },
    picture: [200, 308],
  },
  can: {
    body: 'M104 58q96-26 192 0v278q-96 28-192 0z',
    parts: `<ellipse cx="200" cy="56" rx="96" ry="17" fill="#D5DADF"/><ellipse cx="200" cy="56" rx="82" ry="12" fill="#B4BCC4"/>
      <path d="M104 336q96 28 192 0v9q-96 28-192 0z" fill="#C3CAD1"/>`,
    label: { x: 104, y: 104, width: 192, height: 126 },
    picture: [200, 286],
  },
  tin: {
    body: 'M72 150q128-26 256 0v188q-128 32-256 0z',
    parts: `<ellipse cx="200" cy="148" rx="128" ry="20" fill="#D5DADF"/><ellipse cx="200" cy="148" rx="112" ry="14" fill="#B4BCC4"/>
      <path d="M72 338q128 32 256 0v9q-128 32-256 0z" fill="#C3CAD1"/>`,
    label: { x: 72, y: 172, width: 256, height: 90 },
    picture: [200, 310],
  },
  carton: {
    body: 'M108 122l32-60h120l32 60v242H108z',
    parts:
      '<rect x="134" y="34" width="132" height="32" rx="4"/><path d="M108 122h184" stroke="#fff" stroke-opacity=".6" stroke-width="3"/>',
    label: { x: 108, y: 138, width: 184, height: 116 },
    picture: [200, 309],
  },
  box: {
    body: 'M92 58h200v306H92z',
    parts: '<path d="M292 58l22 16v276l-22 14z"/>',
    label: { x: 92, y: 98, width: 200, height: 132 },
    picture: [192, 297],
  },
  bag: {
    body: 'M96 54h208c-12 52-8 88-2 136s4 120-4 166q-98 16-196 0c-8-46-10-118-4-166s10-84-2-136z',
    parts:
      '<path d="M96 54h208l-7 36H103z"/><path d="M96 63h208M98 72h204M100 81h200" stroke="#fff" stroke-opacity=".3" stroke-width="2.5"/>',
    label: { x: 88, y: 114, width: 224, height: 134 },
    picture: [200, 304],
  },
  tub: {
    body: 'M72 128h256l-24 208q-4 28-30 28H126q-26 0-30-28z',
    parts: '<rect x="58" y="84" width="284" height="46" rx="12"/>',
    label: { x: 76, y: 142, width: 248, height: 114 },
    picture: [200, 310],
  },
  bar: {
    body: 'M106 24l11.75 10 11.75-10 11.75 10 11.75-10 11.75 10 11.75-10 11.75 10 11.75-10 11.75 10 11.75-10 11.75 10 11.75-10 11.75 10 11.75-10 11.75 10 11.75-10v340l-11.75-10-11.75 10-11.75-10-11.75 10-11.75-10-11.75 10-11.75-10-11.75 10-11.75-10-11.75 10-11.75-10-11.75 10-11.75-10-11.75 10-11.75-10-11.75 10z',
    parts: '<path d="M106 56h188M106 332h188" stroke="#fff" stroke-opacity=".6" stroke-width="3"/>',
    label: { x: 106, y: 72, width: 188, height: 146 },
    picture: [200, 274],
  },
  slab: {
    body: 'M108 78h184v286H108z',
    parts: `<path d="M112 78V36l10-6 10 6 12-6 12 6 12-6 12 6 12-6 12 6 12-6 12 6 12-6 12 6 12-6 12 6 12-6 10 6v42z" fill="#D9B56A"/>
      <path d="M112 60l30-16 22 20 30-22 26 20 28-18 40 20" stroke="#fff" stroke-opacity=".5" stroke-width="3" fill="none"/>`,
    label: { x: 108, y: 96, width: 184, height: 142 },
    picture: [200, 298],
  },
  tube: {
    body: 'M112 40h176l-12 268H124z',
    parts:
      '<rect x="107" y="30" width="186" height="26" rx="4"/><path d="M142 308h116v44q0 12-12 12h-92q-12 0-12-12z"/>',
    label: { x: 110, y: 78, width: 180, height: 116 },
    picture: [200, 248],
  },
  stick: {
    body: 'M110 140h180v200q0 24-24 24H134q-24 0-24-24z',
    parts: '<path d="M110 140V92q0-52 90-52t90 52v48z"/>',
    label: { x: 110, y: 152, width: 180, height: 106 },
    picture: [200, 310],
  },
  pump: {
    body: 'M140 132h120q28 4 28 34v170q0 28-28 28H140q-28 0-28-28V166q0-30 28-34z',
    parts: '<path d="M172 132v-26h18V68h-50V50q0-10 10-10h62q10 0 10 10v56h18v26z"/>',
    label: { x: 112, y: 154, width: 176, height: 110 },
    picture: [200, 314],
  },
  jug: {
    body: 'M122 84h92c64 0 98 36 98 90v162q0 28-28 28H116q-28 0-28-28V130q0-34 34-46zM236 108q-12 0-12 10t10 10q26 2 34 20 5 10 13 6t5-15q-12-31-50-31z',
    parts: '<rect x="112" y="36" width="92" height="48" rx="8"/>',
    label: { x: 88, y: 164, width: 224, height: 98 },
    picture: [200, 312],
  },
  spray: {
    body: 'M128 122q0-26 72-26t72 26v224q-72 24-144 0z',
    parts: '<path d="M150 100V62q0-22 50-22t50 22v38q-50-10-100 0z"/>',
    label: { x: 128, y: 140, width: 144, height: 116 },
    picture: [200, 308],
  },
} satisfies Record<string, Shape>

type ShapeName = keyof typeof shapes

/** How the things on a shelf are packed. What is not named comes in a box. */
const shelfShapes: Record<string, ShapeName> = {
  Yogurt: 'tub',
  Milk: 'carton',
  Cheese: 'bag',
  'Butter & Spreads': 'tub',
  'Plant Milk': 'carton',
  Bread: 'bag',
  'Tortillas & Wraps': 'bag',
  'Granola & Oats': 'bag',
  'Nut Butters': 'jar',
  'Honey & Syrup': 'jar',
  'Pasta Sauce': 'jar',
  Soup: 'can',
  'Beans & Grains': 'can',
  'Oils & Vinegars': 'bottle',
  Condiments: 'bottle',
  'Spices & Herbs': 'jar',
  'Canned Fish': 'tin',
  Chips: 'bag',
  Bars: 'bar',
  Chocolate: 'slab',
  'Nuts & Trail Mix': 'bag',
  Water: 'bottle',
  'Sparkling Drinks': 'can',
  Juice: 'bottle',
  'Coffee & Tea': 'bag',
  'Ice Cream': 'tub',
  'Frozen Vegetables': 'bag',
  'Alcoholic Beverages': 'bottle',
  'Oral Hygiene': 'tube',
  'Personal Care': 'tube',
  Supplements: 'jar',
  Household: 'bottle',
  'Pet Food': 'bag',
}

/** Packages that differ from those beside them, by words of the name. The first that fits counts. */
const namedShapes: Record<string, ShapeName> = {
  Iced: 'bottle',
  Diet: 'bottle',
  Antiperspirant: 'stick',
  Balm: 'tin',
  Broth: 'carton',
  Creamer: 'carton',
  Deodorant: 'stick',
  Detergent: 'jug',
  'Coated Drops': 'bag',
  'Face Cream': 'tub',
  Kombucha: 'bottle',
  'Red Lentils': 'bag',
  Lotion: 'pump',
  'Guard Pods': 'tub',
  'Dishwasher Powder': 'box',
  Powder: 'jar',
  Quinoa: 'bag',
  'Dish Soap': 'pump',
  Spray: 'spray',
  Tabs: 'box',
  Tea: 'box',
}

const shapeOf = (name: string, shelf: string): Shape => {
  const words = Object.keys(namedShapes).find(known => name.includes(known)) ?? ''
  return shapes[namedShapes[words] ?? shelfShapes[shelf] ?? 'box']
}

interface Article {
  name: string
  brand: string
  shelf: string
}

const BAND = 32
const PICTURE = 90
/** Packages leave the upper corners to the heart and the verdict of a tile, and the foot to that of a page. */
const SCALE = 0.85
const FOOT = 340

/** A package on white ground. */
export const drawPackage = ({ name, brand, shelf }: Article) => {
  const [kind = name, pack] = name.split(', ')
  const { body, parts = '', label, picture, ground = 364 } = shapeOf(kind, shelf)
  const flavor = flavorOf(kind, shelf)
  const dark = brandColorOf(brand)
  const [x, y] = picture
  const brandBox = { x: label.x + 12, y: label.y, width: label.width - 24, height: BAND }
  const nameBox = { ...brandBox, y: label.y + BAND + 2, height: label.height - BAND - 4 }
  return onSquare(`
    <rect width="400" height="400" fill="#fff"/>
    <defs>
      <linearGradient id="light">
        <stop offset="0" stop-color="#000" stop-opacity=".1"/>
        <stop offset=".16" stop-color="#fff" stop-opacity=".3"/>
        <stop offset=".4" stop-color="#fff" stop-opacity="0"/>
        <stop offset="1" stop-color="#000" stop-opacity=".2"/>
      </linearGradient>
      <radialGradient id="shade"><stop offset="0" stop-opacity=".34"/><stop offset="1" stop-opacity="0"/></radialGradient>
      <clipPath id="body"><path d="${body}"/></clipPath>
    </defs>
    <g transform="translate(${200 - 200 * SCALE} ${FOOT - ground * SCALE}) scale(${SCALE})">
      <ellipse cx="200" cy="${ground}" rx="150" ry="14" fill="url(#shade)"/>
      <path d="${body}" fill="${flavor.color}"/>
      <g clip-path="url(#body)">
        <rect x="${label.x}" y="${label.y}" width="${label.width}" height="${label.height}" fill="#FFFDF6"/>
        <rect x="${label.x}" y="${label.y}" width="${label.width}" height="${BAND}" fill="${dark}"/>
        <circle cx="${x}" cy="${y}" r="${PICTURE * 0.62}" fill="#fff" fill-opacity=".45"/>
      </g>
      <g transform="translate(${x - PICTURE / 2} ${y - PICTURE / 2}) scale(${PICTURE / 100})">${flavor.picture}</g>
      <g fill="${dark}">${parts}</g>
      <path d="${body}" fill="url(#light)"/>
      ${centeredText(brand, brandBox, 22, '#FFFDF6')}
      ${centeredText(kind, nameBox, 40, dark)}
    </g>
    ${pack ? `<circle cx="306" cy="300" r="40" fill="${dark}" stroke="#fff" stroke-width="4"/>${centeredText(pack, { x: 274, y: 268, width: 64, height: 64 }, 21, '#FFFDF6')}` : ''}`)
}
