import { View } from 'react-native'
import { makeIcon } from '#/ui/icons/makeIcon'
import { type CountryCode, countries } from './countries'

export function CountryFlag({ country }: { country: CountryCode }) {
  const Flag = country === 'ca' ? FlagCA : FlagUS

  return (
    <View role="img" aria-label={countries.find(({ iso2 }) => iso2 === country)?.name}>
      <Flag />
    </View>
  )
}

const FlagCA = makeIcon({
  width: 28,
  height: 20,
  viewBox: '0 0 28 20',
  shapes: [
    { d: 'M3 0H25A3 3 0 0 1 28 3V17A3 3 0 0 1 25 20H3A3 3 0 0 1 0 17V3A3 3 0 0 1 3 0Z', fill: '#D22F3C' },
    { d: 'M7.2 0H20.8V20H7.2Z', fill: '#FFFFFF' },
    {
      d: 'M14 3.6L15.3 6.1L16.9 5.3L16.2 9L18 7.3L18.5 8.3L20 8L19.4 10L20 10.5L16.7 13.1L17 14.3L14.3 13.9V16.6H13.7V13.9L11 14.3L11.3 13.1L8 10.5L8.6 10L8 8L9.5 8.3L10 7.3L11.8 9L11.1 5.3L12.7 6.1Z',
      fill: '#D22F3C',
    },
  ],
})

const FlagUS = makeIcon({
  width: 28,
  height: 20,
  viewBox: '0 0 28 20',
  shapes: [
    { d: 'M3 0H25A3 3 0 0 1 28 3V17A3 3 0 0 1 25 20H3A3 3 0 0 1 0 17V3A3 3 0 0 1 3 0Z', fill: '#D22F3C' },
    { d: 'M0 2.9H28V5.7H0ZM0 8.6H28V11.4H0ZM0 14.3H28V17.1H0Z', fill: '#FFFFFF' },
    { d: 'M3 0H14V11.4H0V3A3 3 0 0 1 3 0Z', fill: '#2E4A8C' },
  ],
  lines: [
    {
      d: 'M3 2.9H3.01M7 2.9H7.01M11 2.9H11.01M5 5.7H5.01M9 5.7H9.01M3 8.5H3.01M7 8.5H7.01M11 8.5H11.01',
      stroke: '#FFFFFF',
    },
  ],
  lineWidth: 1.5,
})
