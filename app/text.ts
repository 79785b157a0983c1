/** Groups the digits of a number by three: 1000000 reads 1 000 000. */
export const prettifyAmount = (value?: number | string | null) =>
  value == null ? undefined : String(value).replace(/(?<=\d)(?=(\d{3})+(?!\d))/g, ' ')

export const capitalizeWords = (text: string) => text.replace(/(?<!\S)\S/g, letter => letter.toUpperCase())
