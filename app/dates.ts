/** The instant at which the device's clock reads what the UTC clock reads at `date`. */
export const toUTCDate = (date: Date) =>
  new Date(
    date.getUTCFullYear(),
    date.getUTCMonth(),
    date.getUTCDate(),
    date.getUTCHours(),
    date.getUTCMinutes(),
    date.getUTCSeconds(),
  )

export const getUTCDate = (value?: Date | number | string) =>
  toUTCDate(value === undefined ? new Date() : new Date(value))

/** 00:00 UTC of the date's calendar day on the device. */
export const getUtcStartOfDate = (date: Date) =>
  new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()))

export const getEnUsDateString = (date?: Date | null) =>
  date ? `${date.getUTCMonth() + 1} / ${date.getUTCDate()} / ${date.getUTCFullYear()}` : undefined
