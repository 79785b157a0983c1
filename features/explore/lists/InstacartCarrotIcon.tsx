import { makeIcon } from '#/ui/icons/makeIcon'

/** The mark of the delivery service: a carrot, its leaves lying over the root. */
export const InstacartCarrotIcon = makeIcon({
  width: 24,
  height: 24,
  viewBox: '0 0 25 25',
  shapes: [
    {
      d: 'M8.4 8.8C10.9 6.7 14.6 7 16.6 9C18.4 10.9 18.5 13.9 16.6 16.2C13.5 19.6 8 22.2 3.7 23.4C2.4 23.8 1.3 22.7 1.7 21.4C2.9 17.2 5.2 11.8 8.4 8.8Z',
      fill: '#FF7009',
    },
    {
      d: 'M14.5 10.9C12.3 8.2 12.3 4.3 14.7 1.3C17 2.8 18 5.1 17.8 7.5C20 7.2 22.4 8.1 24 10.2C21.2 12.9 17.3 13.1 14.5 10.9Z',
      fill: '#0AAD0A',
    },
  ],
})
