import { makeIcon } from '#/ui/icons/makeIcon'

/** A hand torch with its switch. */
export const LightningIcon = makeIcon({
  width: 40,
  height: 40,
  viewBox: '0 0 40 41',
  fill: 'textTertiary',
  lines: [
    'M14.2 11.5H25.8V14.6L22.9 18.6V28.4A1.4 1.4 0 0 1 21.5 29.8H18.5A1.4 1.4 0 0 1 17.1 28.4V18.6L14.2 14.6Z',
    'M14.4 14.8H25.6',
    'M20 20.6V23.4',
  ],
  lineWidth: 1.6,
})
