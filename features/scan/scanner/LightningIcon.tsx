import { makeIcon } from '#/ui/icons/makeIcon'

export const LightningIcon = makeIcon({
  width: 40,
  height: 40,
  viewBox: '0 0 40 41',
  fill: 'textTertiary',
  lines: ['M14 9H26V14L23 19V32H17V19L14 14Z', 'M20 21V24'],
  lineWidth: 1.8,
})
