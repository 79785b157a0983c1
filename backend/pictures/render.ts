import { join } from 'node:path'
import { Resvg } from '@resvg/resvg-js'

export interface Drawing {
  /** SVG elements on a transparent ground. */
  content: string
  width: number
  height: number
}

export const onSquare = (content: string): Drawing => ({ content, width: 400, height: 400 })

const font = { fontFiles: [join(__dirname, '../fonts/Cabin-Bold.otf')], loadSystemFonts: false }
const rendered = new Map<string, Buffer>()

/** A drawing as a picture of the given width. Each is rendered once. */
export const render = ({ content, width, height }: Drawing, pictureWidth: number) => {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content}</svg>`
  const key = `${pictureWidth} ${svg}`
  const known = rendered.get(key)
  if (known) return known
  const picture = new Resvg(svg, { fitTo: { mode: 'width', value: pictureWidth }, font }).render().asPng()
  rendered.set(key, picture)
  return picture
}
