import { onSquare } from './render'
import { centeredText } from './text'

/** The back of a package, where its ingredients stand. */
export const drawLabel = (ingredients: string) =>
  onSquare(`
    <rect width="400" height="400" fill="#E9E2D3"/>
    <rect x="18" y="18" width="364" height="364" rx="6" fill="#FFFDF6" stroke="#2B2B2B" stroke-width="2"/>
    ${centeredText('INGREDIENTS', { x: 36, y: 30, width: 328, height: 40 }, 28, '#2B2B2B')}
    <path d="M36 76h328" stroke="#2B2B2B" stroke-width="4"/>
    ${centeredText(ingredients, { x: 36, y: 88, width: 328, height: 280 }, 24, '#2B2B2B')}`)
