interface Palette {
  main: string
  dark: string
}

const palettes: Palette[] = [
  { main: '#F2B33D', dark: '#8A4B08' },
  { main: '#7FB069', dark: '#2F5233' },
  { main: '#5FA8D3', dark: '#1B4965' },
  { main: '#E27D60', dark: '#7A2E1D' },
  { main: '#9B72AA', dark: '#4A2C5A' },
  { main: '#41B3A3', dark: '#155E55' },
  { main: '#E8A0BF', dark: '#8E3B63' },
  { main: '#B08968', dark: '#4E342E' },
  { main: '#D9C36A', dark: '#5F5317' },
  { main: '#6C8AE4', dark: '#24326B' },
  { main: '#F08A5D', dark: '#6A2C70' },
  { main: '#8FB8A8', dark: '#2C4A43' },
]

/** The same text always has the same number. */
export const hash = (text: string) =>
  [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 9973, 7)

export const paletteOf = (text: string) => palettes[hash(text) % palettes.length] ?? { main: '', dark: '' }

/** Lids, bands and lettering of each brand's packages, dark enough to be read on cream. */
const brandColors: Record<string, string> = {
  'Brightwell Ridge': '#23655F',
  Brindlecote: '#5B3F8C',
  Dapplewick: '#7A4B2A',
  'Fiesta Nine': '#A3420F',
  Fjellbrook: '#1C4F8C',
  Frostenby: '#2B5C9E',
  Glimmerfizz: '#9A1F5C',
  Harborbell: '#17456B',
  Hearthbloom: '#8A3B12',
  Ladlecote: '#A8322B',
  Larkenmoor: '#1F4E79',
  Lumorra: '#6A2C80',
  Marrowby: '#4F5B1E',
  'Mornwick Mill': '#2C5F4B',
  Nibblewick: '#B0331F',
  Oakenby: '#7A4A1E',
  Ovenlore: '#7B3F1D',
  Pippinwell: '#8A2846',
  Plumeridge: '#4A2C5A',
  Ridgeling: '#24573F',
  Savorine: '#0B5C5E',
  'Tansy & Thorn': '#24573F',
  Velmoray: '#3F6549',
  Wobblejack: '#7A2F78',
}

export const brandColorOf = (brand: string) => brandColors[brand] ?? paletteOf(brand).dark
