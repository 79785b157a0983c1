export const stroke = (color: string, width: number) =>
  `fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`

export const turn = (degrees: number, drawing: string) =>
  `<g transform="rotate(${degrees} 50 50)">${drawing}</g>`

export const around = (count: number, drawing: string) =>
  Array.from({ length: count }, (_, index) => turn((index * 360) / count, drawing)).join('')

export const dots = (color: string, ...places: [x: number, y: number, radius: number][]) =>
  places.map(([x, y, radius]) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`).join('')

const steam = `<path d="M36 28q-6-7 0-14M50 24q-6-7 0-14M64 28q-6-7 0-14" ${stroke('#fff', 5)}/>`
const bean = 'M22 52c0-20 28-30 40-16 9 11 0 22-9 19-8-3-12 2-12 9 0 12-19 9-19-12z'

/** Drawings of what stands on each shelf, on a square of 100. */
export const foods: Record<string, string> = {
  Yogurt: `<path d="M26 46h48l-6 40q-1 6-7 6H39q-6 0-7-6z" fill="#fff"/><path d="M28 60h44l-3 20H31z" fill="#7FA8EA"/>
    <path d="M22 46q0-11 12-11 3-13 16-13t16 13q12 0 12 11z" fill="#FFF1F4"/>${dots('#5663B5', [42, 26, 8])}${dots('#E2466D', [58, 28, 8])}`,
  Milk: `<path d="M40 16h20v12q0 6 5 11 5 6 5 14v31q0 8-8 8H38q-8 0-8-8V53q0-8 5-14 5-5 5-11z" fill="#fff"/>
    <rect x="37" y="7" width="26" height="12" rx="4" fill="#3F7FD0"/><path d="M30 56h40v24H30z" fill="#3F7FD0"/><path d="M50 58c6 7 8 10 8 13a8 8 0 0 1-16 0c0-3 2-6 8-13z" fill="#fff"/>`,
  Cheese: `<path d="M10 56L62 24q22 8 28 32z" fill="#FFDB6B"/><path d="M10 56h80v24q0 5-5 5H15q-5 0-5-5z" fill="#F8BC32"/>
    ${dots('#E0971A', [32, 71, 7], [60, 66, 5], [75, 77, 5])}<ellipse cx="60" cy="43" rx="9" ry="5" fill="#EFB02B"/>`,
  'Butter & Spreads': `<path d="M8 72h84l-7 11q-3 4-8 4H23q-5 0-8-4z" fill="#4E97C6"/><path d="M20 42l10-9h52l-9 9z" fill="#FFEFA6"/>
    <path d="M20 42h53v30H20z" fill="#FFD950"/><path d="M73 42l9-9v30l-9 9z" fill="#E5B228"/><path d="M36 42v30" ${stroke('#E5B228', 3)}/>`,
  'Plant Milk': `<path d="M28 36l9-16h28l9 16v50q0 5-5 5H33q-5 0-5-5z" fill="#FFFDF4"/><path d="M37 10h28v10H37z" fill="#5E9A3B"/><path d="M28 36h46v9H28z" fill="#5E9A3B"/>
    <path d="M51 82c-17-8-14-24 0-32 14 8 17 24 0 32z" fill="#8CC152"/><path d="M51 82V64" ${stroke('#5E9A3B', 3)}/>`,
  Bread: `<path d="M17 46q-9-4-9-14 0-15 19-15h46q19 0 19 15 0 10-9 14v36q0 7-7 7H24q-7 0-7-7z" fill="#BF7532"/>
    <path d="M25 42q-9-3-9-10 0-8 12-8h44q12 0 12 8 0 7-9 10v35q0 5-5 5H30q-5 0-5-5z" fill="#F8DDA8"/><path d="M40 44l8 8M56 40l8 8M40 62l8 8M57 60l8 8" ${stroke('#E3B76A', 4)}/>`,
  'Tortillas & Wraps': `${dots('#6FB04A', [22, 48, 11], [54, 27, 12], [82, 50, 10])}${dots('#E2492F', [36, 34, 11], [71, 36, 11])}
    <path d="M8 74a42 42 0 0 1 84 0q0 8-8 8H16q-8 0-8-8z" fill="#F5C562"/><path d="M30 60l4 4M48 50l4 4M66 62l4 4M46 70l4 4" ${stroke('#D99B33', 4)}/>`,
  Cereal: `<path d="M10 48h80q0 40-30 40H40Q10 88 10 48z" fill="#E4572E"/><ellipse cx="50" cy="48" rx="40" ry="12" fill="#fff"/>
    ${[
      [32, 45],
      [48, 50],
      [64, 46],
      [50, 36],
      [38, 32],
      [62, 32],
    ]
      .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="6" ${stroke('#E0A03C', 5)}/>`)
      .join('')}`,
  'Granola & Oats': `<path d="M50 94V26" ${stroke('#A9792E', 4)}/>
    ${[34, 52, 70].map(y => `<ellipse cx="35" cy="${y}" rx="8" ry="15" fill="#EDBE5C" transform="rotate(-32 35 ${y})"/><ellipse cx="65" cy="${y}" rx="8" ry="15" fill="#D9A13B" transform="rotate(32 65 ${y})"/>`).join('')}<ellipse cx="50" cy="20" rx="8" ry="15" fill="#EDBE5C"/>`,
  'Nut Butters': `<path d="M28 26h44q10 5 10 16v40q0 10-10 10H28q-10 0-10-10V42q0-11 10-16z" fill="#B9783A"/><rect x="24" y="10" width="52" height="17" rx="5" fill="#C1452F"/>
    <path d="M18 46h64v32H18z" fill="#FFF6E3"/>${dots('#D9A25A', [41, 62, 10], [58, 62, 11])}<path d="M38 59h3M57 58h4M52 65h3" ${stroke('#A9702F', 3)}/>`,
  'Honey & Syrup': `<path d="M64 26L82 4" ${stroke('#8A5A26', 6)}/><path d="M26 34h48q16 12 13 32-2 26-21 26H34Q15 92 13 66q-3-20 13-32z" fill="#EE9A2E"/>
    <path d="M22 36h56v8q0 7-5 7t-5-7-5 0v12q0 6-5 6t-5-6V44H22z" fill="#FFCF5C"/><rect x="20" y="24" width="60" height="14" rx="7" fill="#FFE3A3"/><path d="M42 62l10 6v12l-10 6-10-6V68z" fill="#FFE3A3"/>`,
  Pasta: `<path d="M8 24l36 18v16L8 76l5-9-7-8 7-9-7-9 7-8z" fill="#F9CC62"/><path d="M92 24L56 42v16l36 18-5-9 7-8-7-9 7-9-7-8z" fill="#F9CC62"/>
    <path d="M41 39q9-6 18 0v22q-9 6-18 0z" fill="#E2A035"/><path d="M20 40l18 7M20 60l18-7M80 40l-18 7M80 60l-18-7" ${stroke('#E2A035', 3)}/>`,
  'Pasta Sauce': `<circle cx="50" cy="57" r="36" fill="#E2432B"/><path d="M24 54q2-14 14-19" ${stroke('#F58A73', 6)}/><path d="M50 32l-21-10 7 15-14 7 19 2 9 12 9-12 19-2-14-7 7-15z" fill="#4B8C38"/><path d="M50 34V14" ${stroke('#4B8C38', 6)}/>`,
  Soup: `${steam}<path d="M8 48h84q0 40-31 40H39Q8 88 8 48z" fill="#2F7F86"/><ellipse cx="50" cy="48" rx="42" ry="12" fill="#F6A03A"/>${dots('#E2552F', [36, 47, 5], [62, 51, 5])}${dots('#5E9A3B', [50, 44, 4], [72, 46, 3], [47, 54, 3])}`,
  'Beans & Grains': `<path d="${bean}" fill="#8E3327" transform="translate(-10 -14)"/><path d="${bean}" fill="#F3E0B8" transform="rotate(150 50 50) translate(-16 -2)"/><path d="${bean}" fill="#3D3347" transform="rotate(-20 50 50) translate(6 26)"/>`,
  'Oils & Vinegars': `<path d="M42 12h16v20q0 7 7 12 8 5 8 15v25q0 9-9 9H36q-9 0-9-9V59q0-10 8-15 7-5 7-12z" fill="#A9B63C"/><rect x="39" y="5" width="22" height="13" rx="4" fill="#5B3A1E"/>
    <path d="M27 56h46v27H27z" fill="#FFFBEA"/><ellipse cx="46" cy="71" rx="9" ry="7" fill="#6B7F2A"/><path d="M54 68q4-9 12-7-2 9-12 7z" fill="#8FA63A"/>`,
  Condiments: `<path d="M27 34l5-22h8l5 22z" fill="#fff"/><path d="M18 34h36v50q0 7-7 7H25q-7 0-7-7z" fill="#D8402B"/><path d="M18 52h36v20H18z" fill="#FFF3E0"/>
    <path d="M61 46l5-18h6l5 18z" fill="#fff"/><path d="M54 46h32v38q0 7-7 7H61q-7 0-7-7z" fill="#F6BE2C"/><path d="M54 58h32v16H54z" fill="#FFF3E0"/>`,
  'Spices & Herbs': `<path d="M28 34c-4 32 16 58 60 54-24-8-32-30-30-54q-15-12-30 0z" fill="#DC3826"/><path d="M38 44q2 20 15 31" ${stroke('#F5836F', 5)}/><path d="M24 38q2-16 19-16t20 16q-9-6-19-5-11 0-20 5z" fill="#3F8B3D"/><path d="M43 24q2-12-10-16" ${stroke('#3F8B3D', 6)}/>`,
  'Canned Fish': `<path d="M6 50q20-28 52-22 14 3 22 14l15-12q-5 20 0 40L80 58Q66 76 42 74 18 72 6 50z" fill="#4F93C4"/><path d="M6 50q34 14 74 8Q66 76 42 74 18 72 6 50z" fill="#CFE7F3"/>
    <path d="M40 34q9 15 0 32" ${stroke('#fff', 4)}/>${dots('#fff', [25, 45, 6])}${dots('#24313B', [25, 45, 3])}`,
  Chips: `<ellipse cx="38" cy="38" rx="32" ry="22" fill="#EFB23A" transform="rotate(-22 38 38)"/><ellipse cx="58" cy="62" rx="36" ry="24" fill="#FFD66E" transform="rotate(10 58 62)"/>
    <path d="M34 56q12 8 24 2t26 4M36 70q14 6 24 1t20 2" ${stroke('#EDB23C', 4)}/>`,
  Crackers: turn(
    -12,
    `<rect x="12" y="12" width="76" height="76" rx="12" fill="#D99A45"/><rect x="18" y="18" width="64" height="64" rx="8" fill="#F5CD86"/>${dots('#C98A3A', [34, 34, 4], [66, 34, 4], [50, 50, 4], [34, 66, 4], [66, 66, 4])}`,
  ),
  Bars: turn(
    -28,
    `<rect x="4" y="32" width="80" height="36" rx="8" fill="#9A5B29"/>${dots('#E8B667', [16, 42, 5], [30, 56, 5])}${dots('#5A2F14', [16, 58, 4], [31, 41, 4])}
     <path d="M42 27h50l5 6-5 6 5 6-5 6 5 6-5 6 5 6-5 4H42z" fill="#2FA394"/><path d="M52 27h12v46H52z" fill="#FFF3D1"/>`,
  ),
  Cookies: `<path d="M50 10a40 40 0 1 0 40 40q-11 2-14-8-12 1-13-10-14-2-13-22z" fill="#DB9C50"/>${dots('#5A3018', [34, 36, 6], [28, 60, 5], [50, 56, 7], [68, 64, 5], [48, 78, 5])}${dots('#F0BE7C', [40, 24, 2], [40, 68, 2], [62, 50, 2])}`,
  Chocolate: turn(
    10,
    `<rect x="22" y="6" width="56" height="60" rx="5" fill="#6A3B22"/><path d="M41 8v46M59 8v46M24 27h52M24 46h52" ${stroke('#8F5A38', 4)}/>
     <path d="M18 50l8 7 8-7 8 7 8-7 8 7 8-7 8 7 8-7v38q0 6-6 6H24q-6 0-6-6z" fill="#D33F38"/><path d="M28 68h44v14H28z" fill="#FFE9C4"/>`,
  ),
  'Nuts & Trail Mix': `<path d="M32 92C4 70 12 32 42 16c18 26 14 62-10 76z" fill="#BE7638"/><path d="M32 82q-8-26 8-52" ${stroke('#E0A566', 4)}/><circle cx="68" cy="64" r="23" fill="#9C5726"/><path d="M44 60a24 24 0 0 1 48 0q-24 10-48 0z" fill="#E6BC80"/>`,
  Water: `<path d="M50 6c24 28 34 44 34 57a34 34 0 0 1-68 0C16 50 26 34 50 6z" fill="#429FDD"/><path d="M30 62q1 15 15 19" ${stroke('#fff', 6)}/>`,
  'Sparkling Drinks': `<path d="M56 34L66 4" ${stroke('#E4572E', 5)}/><path d="M22 24h56l-7 62q-1 6-7 6H36q-6 0-7-6z" fill="#fff" fill-opacity=".8"/><path d="M26 42h48l-5 41q-1 5-6 5H37q-5 0-6-5z" fill="#F58A9B"/>
    ${dots('#fff', [40, 74, 4], [52, 62, 5], [60, 78, 3], [42, 54, 3])}${dots('#F2B31F', [76, 28, 17])}${dots('#FFF0A3', [76, 28, 12])}<path d="M76 18v20M66 28h20" ${stroke('#F2B31F', 3)}/>`,
  Juice: `<circle cx="50" cy="50" r="42" fill="#F0821F"/><circle cx="50" cy="50" r="35" fill="#FFE9C4"/>${around(8, '<path d="M50 46l-9-22q9-7 18 0z" fill="#FFA42E"/>')}`,
  'Coffee & Tea': `${steam}<path d="M72 50h7q11 0 11 11T79 72h-7" ${stroke('#3C7A89', 8)}/><path d="M16 38h60v34q0 18-18 18H34q-18 0-18-18z" fill="#3C7A89"/><ellipse cx="46" cy="38" rx="30" ry="8" fill="#5A3420"/>`,
  'Ice Cream': `<path d="M28 50h44L50 96z" fill="#DE9F4F"/><path d="M38 54l18 22M50 54l10 14M62 54L44 76" ${stroke('#B87730', 3)}/>${dots('#F6A5C0', [36, 42, 18])}${dots('#FFF6E0', [64, 42, 18])}${dots('#7C4A2E', [50, 24, 18])}`,
  'Frozen Pizza': `<path d="M14 30q36-16 72 0L50 96z" fill="#FFD368"/><path d="M8 28q42-26 84 0l-5 11q-37-18-74 0z" fill="#C27430"/>${dots('#D93F2B', [38, 46, 8], [62, 50, 8], [50, 70, 7])}<path d="M48 54q4-8 10-4-2 7-10 4z" fill="#4B8C38"/>`,
  'Frozen Vegetables': `<path d="M40 52h20l7 33q1 7-6 7H39q-7 0-6-7z" fill="#B5D77F"/>${dots('#4E9A45', [28, 46, 18], [72, 46, 18], [50, 30, 21])}${dots('#66B159', [40, 44, 13], [62, 42, 12])}${dots('#8CCB7A', [44, 22, 4], [58, 30, 4], [26, 40, 4], [74, 42, 4])}`,
  'Oral Hygiene': `<path d="M26 12h48l-9 62H35z" fill="#2FA394"/><rect x="22" y="6" width="56" height="11" rx="3" fill="#1F7468"/><path d="M29.5 36h41l-3.5 22H33z" fill="#fff"/>
    <path d="M38 47q6-7 12 0t12 0" ${stroke('#6FBDF0', 5)}/><path d="M38 74h24v15q0 5-5 5H43q-5 0-5-5z" fill="#fff"/>`,
  'Personal Care': `<path d="M45 34V22H29v-9h27v21z" fill="#8E3B63"/><rect x="26" y="33" width="48" height="59" rx="10" fill="#F09CBE"/><path d="M50 48c9 11 12 16 12 21a12 12 0 0 1-24 0c0-5 3-10 12-21z" fill="#fff"/>`,
  Household: `<path d="M34 14q16 11 32 0l27 16-11 21-11-6v44H29V45l-11 6L7 30z" fill="#4E97C6"/><path d="M29 56h42v10H29z" fill="#fff"/>`,
  'Pet Food': turn(
    -35,
    `<rect x="20" y="39" width="60" height="22" fill="#F2D09A"/>${dots('#F2D09A', [18, 37, 14], [18, 63, 14], [82, 37, 14], [82, 63, 14])}<path d="M34 46h28" ${stroke('#C9995A', 4)}/>`,
  ),
  'Alcoholic Beverages': `<path d="M50 60v30M32 92h36" ${stroke('#fff', 6)}/><path d="M26 8h48q6 54-24 54T26 8z" fill="#fff" fill-opacity=".8"/><path d="M28 28h44q0 28-22 28T28 28z" fill="#9C2F4F"/>`,
  Supplements: turn(
    -35,
    `<rect x="6" y="32" width="88" height="36" rx="18" fill="#FFFDF4"/><path d="M50 32h26a18 18 0 0 1 0 36H50z" fill="#E4572E"/><path d="M22 43h16M60 43h16" ${stroke('#fff', 5)}/>`,
  ),
  Miscellaneous: `<path d="M30 44h40v48H30z" fill="#F2D09A"/><path d="M30 44h40v12q-5 10-10 0-5 14-10 0-5 10-10 0-5 6-10 0z" fill="#FFF0C2"/><path d="M50 44V32" ${stroke('#5A3420', 4)}/><path d="M50 4c12 14 12 28 0 28s-12-14 0-28z" fill="#F79A1E"/>`,
}
