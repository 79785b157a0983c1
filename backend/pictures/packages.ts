import { hash, paletteOf } from './colors'
import { onSquare } from './render'
import { centeredText } from './text'

interface Shape {
  /** Outline of the package on a square of 400. */
  body: string
  /** Lid, cap or folds, in the dark color of the product unless they say otherwise. */
  parts?: string
  label: { x: number; y: number; width: number; height: number }
  /** Height at which the package stands, if not at the foot of the square. */
  ground?: number
}

const shapes: Record<string, Shape> = {
  bottle: {
    body: 'M172 84h56v34c0 24 42 38 42 82v144q0 22-22 22h-96q-22 0-22-22V200c0-44 42-58 42-82z',
    parts: '<rect x="166" y="42" width="68" height="40" rx="7"/>',
    label: { x: 130, y: 206, width: 140, height: 118 },
  },
  jar: {
    body: 'M118 108h164q22 10 22 36v190q0 32-32 32H128q-32 0-32-32V144q0-26 22-36z',
    parts: '<rect x="108" y="62" width="184" height="46" rx="9"/>',
    label: { x: 96, y: 172, width: 208, height: 136 },
  },
  can: {
    body: 'M112 72q88-28 176 0v260q-88 30-176 0z',
    parts:
      '<ellipse cx="200" cy="70" rx="88" ry="17" fill="#D5DADF"/><ellipse cx="200" cy="70" rx="74" ry="12" fill="#B4BCC4"/><path d="M112 332q88 30 176 0v9q-88 30-176 0z" fill="#C3CAD1"/>',
    label: { x: 112, y: 140, width: 176, height: 138 },
  },
  carton: {
    body: 'M118 126l30-58h104l30 58v238H118z',
    parts:
      '<rect x="144" y="40" width="112" height="32" rx="4"/><path d="M118 126h164" stroke="#fff" stroke-opacity=".5" stroke-width="3"/>',
    label: { x: 118, y: 176, width: 164, height: 136 },
  },
  box: {
    body: 'M92 48h196v316H92z',
    parts: '<path d="M288 48l28 18v282l-28 16z"/>',
    label: { x: 92, y: 128, width: 196, height: 150 },
  },
  bag: {
    body: 'M104 52h192q-8 30 4 76 12 120-4 226-96 18-192 0-16-106-4-226 12-46 4-76z',
    parts: '<path d="M104 52h192l-3 24H107z"/>',
    label: { x: 100, y: 140, width: 200, height: 140 },
  },
  tub: {
    body: 'M84 156h232l-24 176q-3 20-24 20H132q-21 0-24-20z',
    parts: '<rect x="72" y="116" width="256" height="42" rx="12"/>',
    label: { x: 104, y: 186, width: 192, height: 118 },
  },
  bar: {
    body: 'M44 138l10 12-10 12 10 12-10 12 10 12-10 12 10 12-10 12 10 12-10 12h312l-10-12 10-12-10-12 10-12-10-12 10-12-10-12 10-12-10-12 10-12z',
    parts: '<path d="M78 138v120M322 138v120" stroke="#fff" stroke-opacity=".45" stroke-width="3"/>',
    label: { x: 92, y: 152, width: 216, height: 92 },
    ground: 276,
  },
  tube: {
    body: 'M122 48h156l-22 262H144z',
    parts:
      '<rect x="118" y="40" width="164" height="24" rx="4"/><path d="M150 310h100v44q0 10-10 10h-80q-10 0-10-10z"/>',
    label: { x: 144, y: 112, width: 112, height: 150 },
  },
}

/** How the things on a shelf are packed. What is not named comes in a box. */
const shelfShapes: Record<string, string> = {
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
  'Canned Fish': 'can',
  Chips: 'bag',
  Bars: 'bar',
  Chocolate: 'bar',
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

/** Fruit, leaves or grains that decorate the package. */
const ornaments = [
  '<circle cx="-16" cy="6" r="17"/><circle cx="16" cy="8" r="17"/><circle cx="0" cy="-14" r="17"/>',
  '<path d="M0 24C-34 8-26-26 0-30 26-26 34 8 0 24z"/><path d="M34 18C12 20 8 2 18-12 34-8 40 4 34 18z"/>',
  '<ellipse cx="-18" cy="0" rx="9" ry="19" transform="rotate(-24)"/><ellipse cx="0" cy="-4" rx="9" ry="21"/><ellipse cx="18" cy="0" rx="9" ry="19" transform="rotate(24)"/>',
  '<path d="M0-30C18-6 24 4 18 16 10 30-10 30-18 16-24 4-18-6 0-30z"/>',
]

interface Article {
  name: string
  brand: string
  shelf: string
}

/** A package on white ground. */
export const drawPackage = ({ name, brand, shelf }: Article) => {
  const shape = shapes[shelfShapes[shelf] ?? 'box']
  if (!shape) return ''
  const { body, parts = '', label, ground = 366 } = shape
  const { main, dark, accent } = paletteOf(name)
  const [kind = name, pack] = name.split(', ')
  const clip = `body-${hash(name)}`
  const ornament = ornaments[hash(kind) % ornaments.length]
  const brandBox = { x: label.x + 8, y: label.y + 6, width: label.width - 16, height: 26 }
  const nameBox = { ...brandBox, y: label.y + 32, height: label.height - 40 }
  const packBox = { x: 280, y: 56, width: 72, height: 72 }
  return onSquare(`
    <rect width="400" height="400" fill="#fff"/>
    <defs>
      <linearGradient id="light">
        <stop offset="0" stop-color="#fff" stop-opacity=".28"/>
        <stop offset=".35" stop-color="#fff" stop-opacity="0"/>
        <stop offset="1" stop-color="#000" stop-opacity=".2"/>
      </linearGradient>
      <radialGradient id="shade"><stop offset="0" stop-opacity=".3"/><stop offset="1" stop-opacity="0"/></radialGradient>
      <clipPath id="${clip}"><path d="${body}"/></clipPath>
    </defs>
    <ellipse cx="200" cy="${ground}" rx="140" ry="14" fill="url(#shade)"/>
    <path d="${body}" fill="${main}"/>
    <g clip-path="url(#${clip})">
      <g fill="${accent}" transform="translate(200 ${label.y + label.height + 24}) scale(1.4)">${ornament}</g>
      <path d="M${label.x} ${label.y}h${label.width}v${label.height}h-${label.width}z" fill="#FFFDF6"/>
      <path d="M${label.x} ${label.y + 4}h${label.width}v28h-${label.width}z" fill="${dark}"/>
      ${centeredText(brand, brandBox, 17, '#FFFDF6')}
      ${centeredText(kind, nameBox, 27, dark)}
    </g>
    <g fill="${dark}">${parts}</g>
    <path d="${body}" fill="url(#light)"/>
    ${pack ? `<circle cx="316" cy="92" r="44" fill="${accent}"/>${centeredText(pack, packBox, 20, dark)}` : ''}`)
}
