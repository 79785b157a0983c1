import { Colors } from '#/app/theme'
import { makeIcon } from '#/ui/icons/makeIcon'

/** A camera on a disc, in a ring. */
export const ShutterIcon = makeIcon({
  width: 68,
  height: 68,
  viewBox: '0 0 68 68',
  color: 'accent',
  shapes: ['M61 34A27 27 0 1 1 7 34A27 27 0 1 1 61 34Z'],
  lines: [
    'M67 34A33 33 0 1 1 1 34A33 33 0 1 1 67 34Z',
    {
      d: 'M24 27H28.5L31 23.5H37L39.5 27H44A3 3 0 0 1 47 30V41A3 3 0 0 1 44 44H24A3 3 0 0 1 21 41V30A3 3 0 0 1 24 27Z',
      stroke: Colors.white,
    },
    { d: 'M39 35A5 5 0 1 1 29 35A5 5 0 1 1 39 35Z', stroke: Colors.white },
  ],
  lineWidth: 2,
})
