import { makeIcon } from '#/ui/icons/makeIcon'

/** The mark of the delivery service: a carrot, its leaves lying over the root. */
export const InstacartCarrotIcon = makeIcon({
  width: 24,
  height: 24,
  viewBox: '0 0 25 25',
  shapes: [
    {
      d: 'M13.9 8.2C16.6 8.6 17.9 11.3 16.3 13.8C13.6 18 8.2 21.9 3.2 23.3C2.2 23.6 1.4 22.8 1.7 21.8C3.1 16.8 7 11.4 11.2 8.7C12 8.2 13 8 13.9 8.2Z',
      fill: '#FF7009',
    },
  ],
})
