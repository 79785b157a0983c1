import { makeIcon } from '#/ui/icons/makeIcon'

export const CartIcon = makeIcon({
  width: 35,
  height: 34,
  viewBox: '0 0 35 34',
  color: 'accent',
  shapes: [
    'M8.8 8.5H31.2A1.6 1.6 0 0 1 32.8 10.5L29.9 20.6A2 2 0 0 1 28 22H12.4Z',
    'M17.2 29A2.6 2.6 0 1 1 12 29A2.6 2.6 0 1 1 17.2 29Z',
    'M28.6 29A2.6 2.6 0 1 1 23.4 29A2.6 2.6 0 1 1 28.6 29Z',
  ],
  lines: ['M2 3.5H6.4L11.8 24.6H28.6'],
  lineWidth: 2.2,
})
