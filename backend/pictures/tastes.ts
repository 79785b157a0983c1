/*
 * Builds small SVG drawings of flavors, ingredients and uses as strings without an `svg` element
 * around them, ready to be placed in a larger picture. Shapes that are needed in several colors
 * are functions; the others are constants, put together once when the module loads or taken over
 * from `foods`. Constants such as `mint`, `carrot` and `vanilla` call these functions while
 * loading, so they have to stay below them. Within a drawing later shapes cover earlier ones,
 * which is how stems, leaves and highlights join the bodies.
 */
import { around, dots, foods, stroke, turn } from './foods'

// What products taste of or are made for, each on a square of 100. Shelves have their drawings in `foods`.

export const leaf = (color: string) =>
  `<path d="M50 88C20 70 22 34 50 10c28 24 30 60 0 78z" fill="${color}"/>`

/** Two leaves on a twig. */
export const twig = (color: string, vein = '#3F7A35') =>
  `<path d="M50 96V44" ${stroke(vein, 4)}/><path d="M50 60C24 62 10 46 8 22c26 0 42 14 42 38zM50 78c2-24 16-38 42-38 0 24-16 38-42 38z" fill="${color}"/><path d="M50 50C36 38 38 20 50 6c12 14 14 32 0 44z" fill="${color}"/>
  <path d="M50 60L24 36M50 78l26-24M50 46V20" ${stroke(vein, 2.5)}/>`

/**
 * Rind, pith and pulp lie on top of each other, with radii 44 and 37 for the first two. The one
 * segment given to `around` points at the middle (50, 50) and reaches up to y 18, inside the pith,
 * which starts at y 13.
 */
export const citrus = (rind: string, pulp: string) =>
  `${dots(rind, [50, 50, 44])}${dots('#FFFBE8', [50, 50, 37])}${around(8, `<path d="M50 46l-9.5-24q9.5-8 19 0z" fill="${pulp}"/>`)}`

/**
 * A berry consists of three parts that must move together: the disc, a shine 7 to the left and 8
 * above its middle, and a ring 3 to the right and 3 below. For the disc at (30, 64) these are at
 * (23, 56) and (33, 67).
 */
export const berries = (color: string, shine: string) => `
  <path d="M58 24c6-16 20-20 34-16-2 14-16 22-34 16z" fill="#5E9A3B"/>
  ${dots(color, [30, 64, 24], [70, 66, 24], [51, 36, 24])}${dots(shine, [23, 56, 6], [63, 58, 6], [44, 28, 6])}
  ${[
    [33, 67],
    [73, 69],
    [54, 39],
  ]
    .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="6" ${stroke('#fff', 3)} stroke-opacity=".5"/>`)
    .join('')}`

export const roundFruit = (color: string, shine: string) => `
  <path d="M50 30C30 18 10 32 12 58c2 22 18 38 30 36 6-1 10-1 16 0 12 2 28-14 30-36 2-26-18-40-38-28z" fill="${color}"/>
  <path d="M22 56q0-14 10-19" ${stroke(shine, 6)}/><path d="M50 32q0-14 6-22" ${stroke('#7A4A24', 5)}/><path d="M56 20c6-14 20-16 30-12-4 14-16 18-30 12z" fill="#5E9A3B"/>`

/**
 * The petal spans y 3 to 43, and the heart of radius 14 starts at y 36. Painted last, it hides the
 * inner ends of the petals.
 */
export const flower = (petal: string, heart: string) =>
  `${around(8, `<ellipse cx="50" cy="23" rx="11" ry="20" fill="${petal}"/>`)}${dots(heart, [50, 50, 14])}`

/**
 * The white edge of the second kernel keeps the two apart where they overlap, since both have the
 * same color.
 */
export const kernel = (color: string, line: string) => `
  ${turn(-28, `<path d="M42 92C14 72 16 34 42 10c26 24 28 62 0 82z" fill="${color}"/><path d="M42 80V32M32 70V42M52 70V42" ${stroke(line, 3)}/>`)}
  ${turn(34, `<path d="M66 96C44 80 46 50 66 32c20 18 22 48 0 64z" fill="${color}" stroke="#fff" stroke-width="3"/><path d="M66 84V50" ${stroke(line, 3)}/>`)}`

/**
 * The arc has radius 34 and spans 68, from x 84 to x 16, so it is exactly a half circle. Its ends
 * must keep that distance if the sides change.
 */
export const drop = (color: string) =>
  `<path d="M50 6c22 28 34 44 34 57a34 34 0 0 1-68 0C16 50 28 34 50 6z" fill="${color}"/><path d="M30 62q1 15 15 19" ${stroke('#fff', 6)} stroke-opacity=".8"/>`

export const root = (color: string, ring: string) => `
  <path d="M20 92L42 34q18-14 32 2 10 16-4 28z" fill="${color}"/><path d="M36 62l10 5M50 44l10 6M30 78l8 3M58 62l8 2" ${stroke(ring, 3)}/>
  <path d="M60 32C50 20 52 10 56 4c8 6 10 16 8 26 4-12 14-18 24-18 0 12-8 20-20 24z" fill="#5E9A3B"/>`

/**
 * Flavors that look like a shelf reuse its drawing. The key must match the one in `foods`: if a
 * shelf is renamed there, the flavor silently becomes an empty string and nothing is drawn.
 */
export const chilli = foods['Spices & Herbs'] ?? ''
export const cheese = foods.Cheese ?? ''
export const oats = foods['Granola & Oats'] ?? ''
export const tomato = foods['Pasta Sauce'] ?? ''
export const fish = foods['Canned Fish'] ?? ''
export const honey = foods['Honey & Syrup'] ?? ''
export const broccoli = foods['Frozen Vegetables'] ?? ''
export const bean = foods['Beans & Grains'] ?? ''

/**
 * A bar with three by two pieces, 6 apart across and 4 apart down. `flatMap` makes one flat list
 * of the pieces; with nested lists, `join` would leave commas between the two pieces of a column.
 */
export const cocoa = turn(
  -16,
  `<rect x="12" y="16" width="76" height="68" rx="8" fill="#6A3B22"/>${[16, 41, 66]
    .flatMap(x => [20, 52].map(y => `<rect x="${x}" y="${y}" width="19" height="28" rx="4" fill="#85512F"/>`))
    .join('')}`,
)
/**
 * The flower is scaled first and then moved, so its middle goes from (50, 50) to (57, 35). It is
 * painted after the pods and covers their upper ends at (58, 40) and (66, 46).
 */
export const vanilla = `<path d="M14 92Q44 74 58 40M30 96Q60 80 66 46" ${stroke('#5A3420', 5)}/><g transform="translate(14 -8) scale(.86)">${flower('#FFFDF4', '#F2B93B')}</g>`
export const strawberry = `<path d="M50 96C22 82 8 54 16 36q10-16 34-10 24-6 34 10c8 18-6 46-34 60z" fill="#E23D55"/>
  <path d="M32 46v4M50 42v4M68 46v4M40 62v4M60 62v4M50 78v4" ${stroke('#FFE08A', 4)}/>
  <path d="M50 32L30 38l4-12-18-6 20-4 14-12 14 12 20 4-18 6 4 12z" fill="#4B8C38"/>`
/**
 * Mint brings its own vein color, while `herb` below keeps the default of `twig`.
 */
export const mint = twig('#5DBB8A', '#2F8A5E')
export const herb = twig('#7DB35A')
export const nuts = kernel('#C98A4B', '#A0662E')
/**
 * The shines sit 3 to the left and 3 above their discs, as (25, 41) does for (28, 44). Eight of
 * the ten discs have one; those at (74, 46) and (51, 88) go without. The green crown comes first,
 * so the discs cover its lower edge.
 */
export const raspberry = `<path d="M50 30L34 34l4-12-16-6 18-4 10-8 10 8 18 4-16 6 4 12z" fill="#4B8C38"/>
  ${dots('#D2335F', [28, 44, 12], [44, 40, 12], [60, 40, 12], [74, 46, 11], [34, 60, 12], [52, 58, 12], [68, 62, 11], [42, 76, 12], [60, 77, 11], [51, 88, 9])}${dots('#F08AA5', [25, 41, 3], [41, 37, 3], [57, 37, 3], [31, 57, 3], [49, 55, 3], [65, 59, 3], [39, 73, 3], [57, 74, 3])}`
/**
 * Six of the seven grapes have a shine, 4 to the left and 4 above the middle. The small one at the
 * bottom has none.
 */
export const grapes = `<path d="M50 24V6" ${stroke('#7A4A24', 5)}/><path d="M52 16c8-14 24-12 34-4-8 12-24 14-34 4z" fill="#5E9A3B"/>
  ${dots('#7E4BA3', [26, 34, 13], [50, 32, 13], [74, 34, 13], [38, 54, 13], [62, 54, 13], [50, 74, 13], [50, 90, 8])}${dots('#B58AD0', [22, 30, 4], [46, 28, 4], [70, 30, 4], [34, 50, 4], [58, 50, 4], [46, 70, 4])}`
/**
 * The crown reaches down to y 34 and the fruit starts at y 32, so the fruit has to be painted
 * second to hide the joint.
 */
export const pineapple = `<path d="M50 34C34 28 30 14 34 4c8 4 12 10 16 18 0-10 0-16 0-20 6 6 6 12 4 20 4-8 8-14 16-18 2 12-4 24-20 30z" fill="#4B8C38"/>
  <ellipse cx="50" cy="64" rx="27" ry="32" fill="#F2B33D"/><path d="M28 50l40 38M40 36l36 34M72 50L32 88M60 36L25 70" ${stroke('#C9822B', 3)}/>`
/**
 * The discs are shifted on purpose of depth: the flesh shows 13 wide above the hollow but only 5
 * below it. With a common middle the rim would be even all around.
 */
export const coconut = `<circle cx="50" cy="52" r="42" fill="#7A4A2A"/><circle cx="50" cy="50" r="34" fill="#FFFDF6"/><circle cx="50" cy="54" r="25" fill="#E6EEF0"/><path d="M22 80q-6-8-8-16M80 78q5-6 7-13" ${stroke('#A87448', 4)}/>`
export const peanut = turn(
  30,
  `<path d="M50 4c18 0 26 14 22 28-2 8-2 12 0 20 6 22-4 44-22 44S22 74 28 52c2-8 2-12 0-20C24 18 32 4 50 4z" fill="#E0AC62"/><path d="M40 18v10M58 18v12M50 34v12M38 60v14M60 60v14M50 72v12" ${stroke('#B57C36', 4)}/>`,
)
export const cashew = `<path d="M16 46C16 20 44 6 66 14c18 6 20 26 4 30-10 2-20 2-20 14 0 14 12 14 16 24 4 14-16 18-30 8C22 80 16 66 16 46z" fill="#F0D09A"/><path d="M28 48q0-20 24-24" ${stroke('#FFF0CF', 6)}/>`
/**
 * The scalloped edge of the cap runs back from x 90 to x 10 in six arcs of 14, 13, 13, 13, 13 and
 * 14, together 80. If one width changes, another has to make up for it, or the edge no longer
 * meets its start.
 */
export const hazelnut = `<path d="M50 96C22 88 14 66 16 48h68c2 18-6 40-34 48z" fill="#B06A32"/><path d="M10 50C10 22 30 10 50 6c20 4 40 16 40 44q-8 8-14 0-7 8-13 0-7 8-13 0-6 8-13 0-6 8-13 0-6 8-14 0z" fill="#E2B87C"/><path d="M28 62q4 14 14 21" ${stroke('#D99A5E', 5)}/>`
export const carrot = root('#F0862B', '#C9621A')
export const beet = `<path d="M50 96c-4-10-34-16-34-40 0-18 16-26 34-26s34 8 34 26c0 24-30 30-34 40z" fill="#A12A55"/><path d="M28 58q0-12 12-16" ${stroke('#D66A90', 6)}/><path d="M50 34C34 26 34 12 38 2c8 6 12 14 12 32zM50 34c0-16 8-24 20-26 0 12-6 22-20 26z" fill="#5E9A3B"/>`
/**
 * The stem starts at y 52, under the cap, which is painted afterwards and hides its top.
 */
export const mushroom = `<path d="M36 52h28l4 34q-18 12-36 0z" fill="#EBD3AE"/><path d="M6 54C6 26 26 10 50 10s44 16 44 44q-44 12-88 0z" fill="#B98457"/>${dots('#E9CBA6', [32, 32, 7], [56, 24, 6], [72, 40, 6])}`
export const garlic = `<path d="M50 6c2 16 6 22 18 30 16 10 22 22 18 36-4 16-22 22-36 22s-32-6-36-22c-4-14 2-26 18-36 12-8 16-14 18-30z" fill="#FFFBF0"/><path d="M50 30v62M40 38C26 54 26 74 36 90M60 38c14 16 14 36 4 52" ${stroke('#D8B9D0', 4)}/>`
export const onion = `<path d="M50 6c2 14 6 20 18 26 18 8 22 20 20 34-4 18-22 26-38 26s-34-8-38-26c-2-14 2-26 20-34 12-6 16-12 18-26z" fill="#D9903F"/><path d="M50 30v62M38 38C22 54 24 74 36 90M62 38c16 16 14 36 2 52" ${stroke('#F2C078', 4)}/>`
/**
 * Only the two colors vary; the outline and the four spots stay the same, so different kinds of
 * potato differ by color alone.
 */
export const potato = (color: string, spot: string) =>
  `<path d="M14 66C2 40 26 26 44 22c22-6 44 4 46 24 4 26-18 42-40 42-16 0-30-6-36-22z" fill="${color}"/>${dots(spot, [34, 48, 4], [58, 40, 3], [70, 58, 4], [46, 70, 3])}`
export const squash = `<path d="M50 16V4" ${stroke('#6B7F2A', 8)}/><path d="M50 12c14 0 18 12 16 26-1 10 18 16 18 36 0 16-16 22-34 22s-34-6-34-22c0-20 19-26 18-36-2-14 2-26 16-26z" fill="#EFA04A"/><path d="M40 26q0 18-6 26t-8 18" ${stroke('#FFD095', 5)}/>`
export const pea = `<path d="M4 38q46 34 92-4-6 46-48 46Q12 78 4 38z" fill="#6DB04A"/>${dots('#B5DF7C', [28, 58, 10], [49, 64, 11], [70, 57, 10])}<path d="M4 38q-2-8 4-14" ${stroke('#4B8C38', 5)}/>`
export const corn = `<path d="M50 4c18 12 22 34 20 56H30C28 38 32 16 50 4z" fill="#FFD24A"/><path d="M41 16v44M50 8v52M59 16v44M32 30h36M31 44h38" ${stroke('#E5A92A', 2.5)}/><path d="M50 96C24 90 14 66 20 40c16 8 28 28 30 56 2-28 14-48 30-56 6 26-4 50-30 56z" fill="#6DA544"/>`
/**
 * The seed given to `around` spans y 23 to 39, which keeps it within the pale disc that starts at
 * y 14.
 */
export const cucumber = `${dots('#4B8C38', [50, 50, 43])}${dots('#DDF0B4', [50, 50, 36])}${around(6, '<ellipse cx="50" cy="31" rx="3.5" ry="8" fill="#9CC56B"/>')}`
export const olive = `<path d="M56 34C62 14 80 6 94 8c0 18-16 30-38 26z" fill="#7DA05A"/><path d="M48 32Q60 20 74 18" ${stroke('#5F7A35', 4)}/><ellipse cx="40" cy="62" rx="27" ry="32" fill="#8A9A3A"/><circle cx="44" cy="44" r="6" fill="#C9432F"/><path d="M24 62q0 14 8 20" ${stroke('#C3CF7E', 5)}/>`
/**
 * Skin, flesh and stone are laid over each other from the outside in. The shine belongs to the
 * stone and has to move with it, 5 to the left and 5 above its middle.
 */
export const avocado = `<path d="M50 4c16 0 18 18 24 32 6 12 14 18 14 32 0 18-18 28-38 28S12 86 12 68c0-14 8-20 14-32C32 22 34 4 50 4z" fill="#4B7A38"/><path d="M50 13c10 0 12 14 17 27 5 11 12 16 12 28 0 13-13 20-29 20s-29-7-29-20c0-12 7-17 12-28 5-13 7-27 17-27z" fill="#E3EBA0"/>${dots('#8A5A32', [50, 65, 16])}${dots('#B58052', [45, 60, 4])}`
/**
 * The bone comes first, so that the meat covers the end where it goes in.
 */
export const poultry = `<path d="M58 58l20 20q4-8 11-4t4 11q6 3 3 9t-10 3q-5 4-10 0t-2-10L52 66z" fill="#F3E0C0" stroke="#C9A36B" stroke-width="2.5"/>
  <path d="M12 46C4 24 20 6 42 8c26 2 40 26 30 46-6 14-22 20-36 16S16 58 12 46z" fill="#D9823A"/><path d="M22 40q0-16 16-20" ${stroke('#F7BE82', 6)}/>`
/**
 * The last dot repeats the color of the fat around the edge, so that it looks like fat within the
 * meat. Both have to change together.
 */
export const steak = `<path d="M12 58C4 34 22 14 46 14c22 0 42 10 44 32 2 18-10 20-18 30-10 12-22 14-34 10C26 82 16 72 12 58z" fill="#FBE3D6"/><path d="M20 56c-6-18 8-34 28-34 18 0 32 8 34 24 1 12-8 14-16 24-8 9-16 11-26 8-10-4-16-12-20-22z" fill="#C8453F"/><path d="M34 48q10-10 22-6M38 64q10-2 16-10" ${stroke('#EE9A90', 4)}/>${dots('#FBE3D6', [68, 42, 6])}`
/**
 * The band is painted last and reaches 6 beyond the sticks on both sides, from x 20 to 78 around
 * sticks from 26 to 72, so it seems to hold them together.
 */
export const cinnamon = turn(
  -24,
  `<rect x="26" y="4" width="20" height="92" rx="8" fill="#A9602B"/><rect x="52" y="4" width="20" height="92" rx="8" fill="#C2793E"/><path d="M36 14v72M62 14v72" ${stroke('#7A3F18', 4)}/><rect x="20" y="42" width="58" height="14" rx="5" fill="#F3E3C0"/>`,
)
export const ginger = (color: string) =>
  `<path d="M10 62c-4-14 8-20 18-16 4-14 2-26 14-30s18 10 14 24c10-6 24-12 32-2s-2 20-14 22c4 12 2 26-10 28s-16-8-18-18c-12 8-32 8-36-8z" fill="${color}"/><path d="M26 54q6 2 8 8M44 32q4 4 10 2M66 52q2 6 8 8M48 66q6-2 10 4" ${stroke('#A8752F', 3)}/>`
/**
 * Three heads of four rows, two blossoms to a row. Rows are 12 apart and blossoms 16 high, so they
 * overlap without gaps. The stems end inside the heads and are painted first to hide their tips.
 * The defaults of 0 never apply, as all three pairs are complete; they only rule out `undefined`
 * for the arithmetic.
 */
export const lavender = `<path d="M50 98V30M30 98Q36 70 28 44M70 98q-6-28 2-54" ${stroke('#6E9A58', 4)}/>
  ${[
    [50, 8],
    [27, 26],
    [73, 26],
  ]
    .map(([x = 0, y = 0]) =>
      [0, 12, 24, 36]
        .map(
          step =>
            `<ellipse cx="${x - 5}" cy="${y + step}" rx="6" ry="8" fill="#8E6CC4"/><ellipse cx="${x + 5}" cy="${y + step}" rx="6" ry="8" fill="#A98BDB"/>`,
        )
        .join(''),
    )
    .join('')}`
/**
 * The ray ends at y 16 and the disc starts at y 24, which leaves a gap between them. A radius of
 * 34 or more would close it.
 */
export const sun = `${around(8, `<path d="M50 4v12" ${stroke('#F5A623', 7)}/>`)}${dots('#FFC93C', [50, 50, 26])}`
export const cross = `<rect x="10" y="10" width="80" height="80" rx="18" fill="#fff"/><path d="M41 24h18v17h17v18H59v17H41V59H24V41h17z" fill="#D8453B"/>`
/**
 * A line has three arcs of 30, from x 4 to x 94. The `t` command mirrors the bend before it, so
 * crest and trough alternate although only the first bend is given.
 */
export const wave = `<path d="M4 40q15-18 30 0t30 0 30 0M4 60q15-18 30 0t30 0 30 0M4 80q15-18 30 0t30 0 30 0" ${stroke('#3F8FC9', 8)}/>`
export const aloe = `<path d="M50 94C38 74 36 40 50 6c14 34 12 68 0 88zM46 94C20 86 8 62 8 34c20 14 34 34 38 60zM54 94c26-8 38-32 38-60-20 14-34 34-38 60z" fill="#62B07E"/><path d="M50 84V36M38 82Q30 62 20 52M62 82q8-20 18-30" ${stroke('#B9E2C4', 4)}/>`
/**
 * The plate sits a little left of and below the middle, which leaves the upper right corner to the
 * sparkle.
 */
export const plate = `${dots('#fff', [48, 54, 42])}<circle cx="48" cy="54" r="27" ${stroke('#9CC7E4', 5)}/><path d="M82 4q2 12 14 14-12 2-14 14-2-12-14-14 12-2 14-14z" fill="#F5B93B"/>`
/**
 * The blue outline keeps the white tooth visible on a pale ground.
 */
export const tooth = `<path d="M50 22c10-8 36-12 38 14 2 18-8 24-12 42-2 16-14 20-16 4-2-12-4-16-10-16s-8 4-10 16c-2 16-14 12-16-4-4-18-14-24-12-42 2-26 28-22 38-14z" fill="#fff" stroke="#8CC6E8" stroke-width="4"/>`
export const tea = foods['Coffee & Tea'] ?? ''
export const maple = `<path d="M50 96V62" ${stroke('#A8501F', 5)}/><path d="M50 4l10 18 12-6-4 24 18-12 2 12 10 4-22 20 4 8-30-4-30 4 4-8L2 44l10-4 2-12 18 12-4-24 12 6z" fill="#E0672B"/><path d="M50 68V28M50 62L26 46M50 62l24-16" ${stroke('#F6A868', 3)}/>`
/**
 * `shine` colors the large disc in the middle, and `color` only the two ends of the wrapper. The
 * disc spans x 21 to 79 and hides the tips of the ends at 24 and 76.
 */
export const candy = (color: string, shine: string) =>
  `<path d="M24 50L2 32v36zM76 50l22-18v36z" fill="${color}"/>${dots(shine, [50, 50, 29])}<path d="M34 30q16 18 2 42M52 22q18 26 4 56" ${stroke('#fff', 7)}/>`
/**
 * The drink of the shelf in another color. The replacement depends on the exact spelling of
 * #F58A9B in `foods`; if the shelf's drawing changes that color, cola looks just like it, without
 * an error.
 */
export const cola = foods['Sparkling Drinks']?.replaceAll('#F58A9B', '#7A4228') ?? ''
export const flame = `<path d="M50 4c2 18 30 28 30 58 0 20-14 34-30 34S20 82 20 62c0-14 8-20 12-32 6 4 8 10 8 16 8-10 12-24 10-42z" fill="#E2552F"/><path d="M50 48c2 10 14 14 14 28 0 10-6 16-14 16s-14-6-14-16c0-12 12-16 14-28z" fill="#FFC04A"/>`
/**
 * The toes mirror each other: the x values of a pair add up to 100, as 16 and 84 do, and their
 * angles are opposite. `rotate` gets the middle of the toe, as it would otherwise swing it around
 * the corner (0, 0).
 */
export const paw = `<path d="M50 46c16 0 30 20 30 34 0 12-12 14-30 10-18 4-30 2-30-10 0-14 14-34 30-34z" fill="#8A5A32"/>
  ${[
    [16, 46, -24],
    [37, 24, -8],
    [63, 24, 8],
    [84, 46, 24],
  ]
    .map(
      ([x, y, degrees]) =>
        `<ellipse cx="${x}" cy="${y}" rx="10" ry="14" fill="#8A5A32" transform="rotate(${degrees} ${x} ${y})"/>`,
    )
    .join('')}`
/**
 * The bowl's rim and the flat underside of the rice meet at y 50, so the two must be moved
 * together. The grains come last, as the white mound would cover them.
 */
export const rice = `<path d="M8 50h84q0 40-30 40H38Q8 90 8 50z" fill="#3C7A89"/><path d="M10 50C14 26 34 18 50 18s36 8 40 32z" fill="#FFFDF6"/>${[
  [30, 40],
  [46, 30],
  [62, 38],
  [74, 44],
  [46, 44],
]
  .map(([x, y]) => `<ellipse cx="${x}" cy="${y}" rx="5" ry="2.5" fill="#DCD6C4"/>`)
  .join('')}`
export const shell = `<path d="M50 90L38 82C12 74 6 52 10 36 20 16 36 10 50 10s30 6 40 26c4 16-2 38-28 46z" fill="#F3C6B0"/><path d="M50 82V18M44 80L26 24M56 80l18-56M38 76L12 42M62 76l26-34" ${stroke('#D08F74', 4)}/>`
/**
 * The triples are x, y and degrees. A seed turns around its own middle, so an angle can change
 * without moving the seed.
 */
export const seeds = (color: string) =>
  [
    [24, 30, 20],
    [52, 20, -30],
    [78, 36, 40],
    [36, 56, -20],
    [64, 58, 10],
    [24, 80, 50],
    [52, 84, -10],
    [80, 78, -40],
  ]
    .map(
      ([x, y, degrees]) =>
        `<ellipse cx="${x}" cy="${y}" rx="7" ry="13" fill="${color}" transform="rotate(${degrees} ${x} ${y})"/>`,
    )
    .join('')
/**
 * The triples are x, y and radius, as elsewhere with `dots`; the corns share one radius and differ
 * only in place.
 */
export const pepper = dots(
  '#4A4038',
  [26, 32, 12],
  [56, 24, 12],
  [78, 46, 12],
  [42, 56, 12],
  [66, 74, 12],
  [28, 80, 12],
)
