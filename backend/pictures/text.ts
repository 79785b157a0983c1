const escapeText = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;')

/** About how wide a text is, in parts of its height. */
const widthOf = (text: string) =>
  [...text].reduce(
    (sum, letter) => sum + (/[ijlftrI1 ,.]/.test(letter) ? 0.31 : /[mwMWOQ%]/.test(letter) ? 0.8 : 0.56),
    0,
  )

interface Box {
  x: number
  y: number
  width: number
  height: number
}

const breakLines = (text: string, size: number, width: number) => {
  const lines = ['']
  for (const word of text.split(' ')) {
    const longer = `${lines.at(-1)} ${word}`.trim()
    if (widthOf(longer) * size <= width || !lines.at(-1)) lines[lines.length - 1] = longer
    else lines.push(word)
  }
  return lines
}

/** Breaks a text into as few lines as fit, and makes these about equally long. */
const balanceLines = (text: string, size: number, width: number) => {
  let lines = breakLines(text, size, width)
  for (let narrower = width; narrower > 0; narrower -= size / 4) {
    const others = breakLines(text, size, narrower)
    if (others.length > lines.length) break
    lines = others
  }
  return lines
}

/** Text in the middle of a box, as large as fits and no larger than `size`. */
export const centeredText = (text: string, box: Box, size: number, color: string): string => {
  const lines = balanceLines(text, size, box.width)
  const isTooWide = lines.some(line => widthOf(line) * size > box.width)
  if (size > 8 && (isTooWide || lines.length * size * 1.1 > box.height))
    return centeredText(text, box, size - 1, color)
  const top = box.y + box.height / 2 - (lines.length * size * 1.1) / 2 + size * 0.85
  return lines
    .map(
      (line, index) =>
        `<text x="${box.x + box.width / 2}" y="${top + index * size * 1.1}" text-anchor="middle" font-family="Cabin" font-weight="700" font-size="${size}" fill="${color}">${escapeText(line)}</text>`,
    )
    .join('')
}
