import { makeIcon } from '#/ui/icons/makeIcon'

export const CameraWithPlus = makeIcon({
  width: 74,
  height: 74,
  viewBox: '0 0 74 61',
  color: 'white',
  lines: [
    'M44 53H10A7 7 0 0 1 3 46V18A7 7 0 0 1 10 11H17L22 4H42L47 11H54A7 7 0 0 1 61 18V32',
    'M43 35A12 12 0 1 1 44 30',
    'M60 40V58M51 49H69',
  ],
  lineWidth: 4,
})
