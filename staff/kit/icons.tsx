import { type IconProps, makeIcon } from '#/ui/icons/makeIcon'

/** The marks of the staff's forms. */

const ring = 'M10 3A7.5 7.5 0 1 1 10 18A7.5 7.5 0 1 1 10 3Z'
const disc = 'M10 6.33A4.17 4.17 0 1 1 10 14.67A4.17 4.17 0 1 1 10 6.33Z'
const radio = { width: 20, height: 21, viewBox: '0 0 20 21', lines: [ring], lineWidth: 1.66667 }
const Chosen = makeIcon({ ...radio, color: 'turquoise', shapes: [disc] })
const NotChosen = makeIcon({ ...radio, color: 'base', shapes: [{ d: disc, fill: 'white' }] })

interface RadioProps extends Pick<IconProps, 'width' | 'height'> {
  isActive?: boolean
}

export const RadioIcon = ({ isActive = false, ...size }: RadioProps) =>
  isActive ? <Chosen {...size} /> : <NotChosen {...size} />

/** Stands in fields that open a list. */
export const TapIcon = makeIcon({
  width: 20,
  height: 20,
  viewBox: '0 0 24 24',
  color: 'gray',
  lines: ['M12 5V5.01M12 12V12.01M12 19V19.01'],
  lineWidth: 4,
})

/** Stands in rows that can be dragged to another place. */
export const DragIcon = makeIcon({
  width: 24,
  height: 24,
  viewBox: '0 0 24 24',
  color: 'primaryBorder',
  lines: ['M5 9V9.01M12 9V9.01M19 9V9.01M5 15V15.01M12 15V15.01M19 15V15.01'],
  lineWidth: 4,
})

/** Takes a product out of a queue as an exception. */
export const Exception = makeIcon({
  width: 24,
  height: 24,
  viewBox: '0 0 24 24',
  color: 'destructive',
  shapes: ['M16 21A1 1 0 1 1 16 23A1 1 0 1 1 16 21Z'],
  lines: [
    'M11 18H6A2.5 2.5 0 0 1 3.5 15.5V4.5A2.5 2.5 0 0 1 6 2H18A2.5 2.5 0 0 1 20.5 4.5V15.5',
    'M8 6.5H16M8 10.5H11.5M8 14.3H10.5',
    'M16 18V11',
  ],
  lineWidth: 2,
})

/** Marks a product as questionable. */
export const Doubt = makeIcon({
  width: 25,
  height: 25,
  viewBox: '0 0 24 24',
  fill: 'notFocused',
  lines: [
    'M11.6 5.1A9 9 0 1 0 19 14.6',
    'M7.2 11.6V11.7M13 11.6V11.7',
    'M6 17.4C7.4 15.6 8.6 15.6 10 16.8S12.7 18 14.2 16.3',
    'M15.6 4.4A2.9 2.9 0 1 1 19.6 7.1C18.8 7.5 18.5 7.9 18.5 8.8M18.5 11.9V12',
  ],
  lineWidth: 2,
})

/** Loads or makes something again. */
export const ReloadIcon = makeIcon({
  width: 24,
  height: 24,
  viewBox: '0 0 24 24',
  fill: 'title',
  lines: [
    'M20.5 4V9H15.5M3.5 20V15H8.5',
    'M19.9 9A8.5 8.5 0 0 0 5.6 6.4L3.5 8.5M4.1 15A8.5 8.5 0 0 0 18.4 17.6L20.5 15.5',
  ],
  lineWidth: 2,
})

/** Adds an entry to a list. */
export const PlusIcon = makeIcon({
  width: 24,
  height: 24,
  viewBox: '0 0 24 24',
  color: 'title',
  lines: ['M12 1A11 11 0 1 1 12 23A11 11 0 1 1 12 1Z', 'M12 7V17M7 12H17'],
  lineWidth: 2,
})

/** Starts a sync of what has changed. */
export const Sync = makeIcon({
  width: 35,
  height: 35,
  viewBox: '0 0 24 24',
  fill: 'title',
  lines: [
    'M7 18.5A4.5 4.5 0 0 1 6.5 9.6A6 6 0 0 1 18 9.5A4.5 4.5 0 0 1 17.5 18.5Z',
    'M9 13.5L11.3 15.8L15.2 11.4',
  ],
  lineWidth: 1.5,
})
