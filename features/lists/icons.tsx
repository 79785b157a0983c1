import { Colors, Fonts } from '#/app/theme'
import { type IconProps, makeIcon } from '#/ui/icons/makeIcon'

const circle = (radius: number) =>
  `M${12.5 - radius} 12.5A${radius} ${radius} 0 1 1 ${12.5 + radius} 12.5A${radius} ${radius} 0 1 1 ${12.5 - radius} 12.5Z`

const tick = {
  width: 24,
  height: 24,
  viewBox: '0 0 25 25',
  fill: 'textTertiary',
  lines: [circle(11.25), 'M7.6 12.9L11 16.2L17.4 9.4'],
  lineWidth: 2,
} as const

const PlainTick = makeIcon(tick)
const TickOnDisc = makeIcon({
  ...tick,
  shapes: [{ d: circle(12.5), fill: Colors.windowTint, opacity: 0.1 }],
})

/** Marks what is selected. */
export const SelectIcon = ({ withBackground = true, ...props }: IconProps & { withBackground?: boolean }) =>
  withBackground ? <TickOnDisc {...props} /> : <PlainTick {...props} />

/** Marks what can be selected. */
export const CircleIcon = makeIcon({
  width: 24,
  height: 24,
  viewBox: '0 0 25 25',
  fill: 'windowTint',
  shapes: [circle(12.5), { d: circle(12.5) + circle(10), fill: Colors.white }],
})

export const MenuIcon = makeIcon({
  width: 40,
  height: 40,
  viewBox: '0 0 14 14',
  color: 'title',
  lines: ['M1 2.5H13', 'M1 7H9', 'M1 11.5H13'],
  lineWidth: 1.6,
})

export const TrashIcon = makeIcon({
  width: 24,
  height: 24,
  viewBox: '0 0 20 20',
  fill: 'textTertiary',
  lines: [
    'M3 5.5H17',
    'M7.5 5.3V4A1.2 1.2 0 0 1 8.7 2.8H11.3A1.2 1.2 0 0 1 12.5 4V5.3',
    'M4.7 5.7L5.4 15.7A1.6 1.6 0 0 0 7 17.2H13A1.6 1.6 0 0 0 14.6 15.7L15.3 5.7',
    'M8.4 8.8V13.8M11.6 8.8V13.8',
  ],
  lineWidth: 1.5,
})

const Tray = makeIcon({
  width: 20,
  height: 20,
  viewBox: '0 0 20 20',
  color: 'black',
  lines: [
    'M10 12.6V2.6M6.4 5.8L10 2.2L13.6 5.8',
    'M6.2 8.8H5A1.5 1.5 0 0 0 3.5 10.3V16A1.5 1.5 0 0 0 5 17.5H15A1.5 1.5 0 0 0 16.5 16V10.3A1.5 1.5 0 0 0 15 8.8H13.8',
  ],
  lineWidth: 1.6,
})

/** Half of an icon's size grows with the phone's text size. */
const halfScaled = (side: number) => (side / 2) * (1 + Fonts.fontScale)

export const ShareButtonIcon = ({ width = 20, height = 20, ...props }: IconProps) => (
  <Tray width={halfScaled(width)} height={halfScaled(height)} {...props} />
)
