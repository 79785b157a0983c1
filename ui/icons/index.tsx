import { Fonts } from '#/app/theme'
import { type IconProps, makeIcon } from './makeIcon'

export const AllergenIcon = makeIcon({
  width: 13,
  height: 13,
  viewBox: '0 0 18 16',
  isScaled: true,
  color: 'allergenColor',
  lines: [
    'M7.7 1.5L.95 13A1.5 1.5 0 0 0 2.25 15.25H15.75A1.5 1.5 0 0 0 17.05 13L10.3 1.5A1.5 1.5 0 0 0 7.7 1.5Z',
    'M9 5.6V8.9M9 12V12.01',
  ],
  lineWidth: 1.5,
})

/** Points left; the free space around it is touch area. */
export const ArrowIcon = makeIcon({
  width: 40,
  height: 40,
  viewBox: '0 0 40 40',
  fill: 'textSecondary',
  lines: ['M22.8 14.2L17 20L22.8 25.8'],
  lineWidth: 1.8,
})

export const ArrowDown = makeIcon({
  width: 8,
  height: 4,
  viewBox: '0 0 8 4',
  isScaled: true,
  fill: 'white',
  shapes: [
    'M0.2 0.2A0.6 0.6 0 0 1 1 0.2L4 2.6L7 0.2A0.6 0.6 0 0 1 7.8 1.1L4.4 3.8A0.6 0.6 0 0 1 3.6 3.8L0.2 1.1A0.6 0.6 0 0 1 0.2 0.2Z',
  ],
})

export const ArrowRight = makeIcon({
  width: 9,
  height: 14,
  color: 'title',
  lines: ['M1.5 1.5L7 7L1.5 12.5'],
  lineWidth: 1.8,
})

export const CheckCircle = makeIcon({
  width: 30,
  height: 30,
  viewBox: '0 0 24 24',
  color: 'accent',
  lines: ['M21.95 11A10 10 0 1 1 16.2 2.93', 'M9 11L12 14L22 4'],
  lineWidth: 2,
})

export const CheckedIcon = makeIcon({
  width: 12,
  height: 9,
  viewBox: '0 0 12 9',
  isScaled: true,
  fill: 'white',
  lines: ['M1.2 4.7L4.4 7.8L10.8 1.2'],
  lineWidth: 1.9,
})

const Cross = makeIcon({
  width: 10,
  height: 10,
  viewBox: '0 0 10 10',
  isScaled: true,
  color: 'white',
  lines: ['M1 1L9 9M9 1L1 9'],
})

interface CloseProps extends Pick<IconProps, 'size' | 'color'> {
  /** Width of the strokes. */
  width?: number
}

/** The small cross that clears a field or closes a sheet. */
export const Close = ({ width = 2, ...props }: CloseProps) => <Cross strokeWidth={width} {...props} />

/** A cross; turned by 45 degrees it is a plus sign. */
export const CloseIcon = makeIcon({
  width: 40,
  height: 40,
  viewBox: '0 0 40 40',
  fill: 'textSecondary',
  lines: ['M14.4 14.4L25.6 25.6M25.6 14.4L14.4 25.6'],
  lineWidth: 1.8,
})

/** Two sheets, one over the other. */
export const CopyIcon = makeIcon({
  width: 24,
  height: 24,
  viewBox: '0 0 24 24',
  color: 'accent',
  lines: [
    'M10 8.5H18A1.5 1.5 0 0 1 19.5 10V18A1.5 1.5 0 0 1 18 19.5H10A1.5 1.5 0 0 1 8.5 18V10A1.5 1.5 0 0 1 10 8.5Z',
    'M5.5 15.5A1 1 0 0 1 4.5 14.5V6A1.5 1.5 0 0 1 6 4.5H14.5A1 1 0 0 1 15.5 5.5',
  ],
  lineWidth: 1.6,
})

export const ErrorIcon = makeIcon({
  width: 16,
  height: 17,
  viewBox: '0 0 16 17',
  isScaled: true,
  fill: 'error3',
  shapes: [
    'M16 8.5A8 8 0 1 1 0 8.5A8 8 0 1 1 16 8.5ZM7 4.9V9A1 1 0 0 0 9 9V4.9A1 1 0 0 0 7 4.9ZM9.1 12.2A1.1 1.1 0 1 0 6.9 12.2A1.1 1.1 0 1 0 9.1 12.2Z',
  ],
})

export const History = makeIcon({
  width: 24,
  height: 24,
  viewBox: '0 0 16 16',
  fill: 'textTertiary',
  lines: ['M2.2 5.2A6.4 6.4 0 1 1 1.6 8.3', 'M1.6 1.9L2 5.4L5.5 5', 'M8 4.4V8L10.4 10.4'],
  lineWidth: 1.3,
})

export const LikeFulfilled = makeIcon({
  width: 16,
  height: 14,
  viewBox: '0 0 16 14',
  fill: 'liked',
  shapes: [
    'M7.3 13L1.5 7.2A4.1 4.1 0 0 1 7.3 1.4L8 2.1L8.7 1.4A4.1 4.1 0 0 1 14.5 7.2L8.7 13A1 1 0 0 1 7.3 13Z',
  ],
})

export const LikeUnfulfilled = makeIcon({
  width: 16,
  height: 14,
  viewBox: '0 0 16 14',
  fill: 'underReview',
  lines: ['M8 12.6L2 6.7A3.4 3.4 0 0 1 6.8 1.9L8 3.1L9.2 1.9A3.4 3.4 0 0 1 14 6.7Z'],
  lineWidth: 1.4,
})

export const ProductListIcon = makeIcon({
  width: 18 * Fonts.fontScale,
  height: 20 * Fonts.fontScale,
  viewBox: '0 0 18 20',
  fill: 'liked',
  lines: [
    'M7 18.6H3A2 2 0 0 1 1 16.6V3A2 2 0 0 1 3 1H9.8L14.6 5.8V9.4',
    'M9.6 1.2V4.6A1.4 1.4 0 0 0 11 6H14.4',
    'M4.2 6.4H6.6M4.2 9.8H9.4M4.2 13.2H7',
    'M13.2 18.8L9.9 15.4A2.05 2.05 0 0 1 12.8 12.5L13.2 12.9L13.6 12.5A2.05 2.05 0 0 1 16.5 15.4Z',
  ],
  lineWidth: 1.3,
})

export const SearchIcon = makeIcon({
  width: 40,
  height: 40,
  viewBox: '0 0 18 18',
  color: 'textSecondary',
  lines: ['M14.4 7.65A6.75 6.75 0 1 1 .9 7.65A6.75 6.75 0 1 1 14.4 7.65Z', 'M12.5 12.5L17 17'],
  lineWidth: 1.6,
})

export const Trash = makeIcon({
  width: 24,
  height: 24,
  fill: 'disabled',
  lines: [
    'M3 6H21',
    'M10 11V16.5M14 11V16.5',
    'M5 6V19A2 2 0 0 0 7 21H17A2 2 0 0 0 19 19V6',
    'M8 6V5A2 2 0 0 1 10 3H14A2 2 0 0 1 16 5V6',
  ],
  lineWidth: 2,
})
