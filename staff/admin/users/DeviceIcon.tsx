import { View } from 'react-native'
import { makeIcon } from '#/ui/icons/makeIcon'

const Android = makeIcon({
  width: 30,
  height: 30,
  viewBox: '0 0 1920 1920',
  color: 'textSecondary',
  shapes: [
    'M120 1400A840 840 0 0 1 1800 1400ZM520 1080A75 75 0 1 0 670 1080A75 75 0 1 0 520 1080ZM1250 1080A75 75 0 1 0 1400 1080A75 75 0 1 0 1250 1080Z',
  ],
  lines: ['M390 413L560 708M1530 413L1360 708'],
  lineWidth: 90,
})

const Ios = makeIcon({
  width: 30,
  height: 30,
  viewBox: '0 0 24 24',
  color: 'textSecondary',
  shapes: [
    'M12.2 7.4C13.1 7.4 14.2 6.4 15.9 6.4C17.3 6.4 18.6 7.1 19.5 8.4C16.6 10.1 16.9 14.5 20.2 15.8C19.4 18.4 17.3 22 15.3 22C14 22 13.6 21.2 12.1 21.2C10.6 21.2 10.1 22 8.9 22C6.6 22 3.8 17.6 3.8 13.1C3.8 8.9 6.4 6.4 9 6.4C10.5 6.4 11.5 7.4 12.2 7.4Z',
    'M15.8 1.5C16 3.9 14.2 6 12 6.1C11.8 3.9 13.7 1.7 15.8 1.5Z',
  ],
})

const devices = new Map([
  ['ios', { name: 'iOS', Icon: Ios }],
  ['android', { name: 'Android', Icon: Android }],
])

interface Props {
  deviceType?: string | null
  size?: number
}

/** What a user's phone runs on, where that is known. */
export function DeviceIcon({ deviceType, size }: Props) {
  const device = devices.get(deviceType ?? '')
  return (
    device && (
      <View role="img" aria-label={device.name}>
        <device.Icon size={size} />
      </View>
    )
  )
}
