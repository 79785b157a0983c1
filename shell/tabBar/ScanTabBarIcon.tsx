import { StyleSheet, View } from 'react-native'
import { getIsTestEnviroment } from '#/app/api/apiClient'
import { Colors } from '#/app/theme'
import { Image } from '#/ui/Image'
import { makeIcon } from '#/ui/icons/makeIcon'

/** The round Scan button in the notch of the tab bar. It looks different in the test environment. */
export function ScanTabBarIcon() {
  return (
    <View style={styles.circle}>
      {getIsTestEnviroment() ? (
        <Image
          source={require('#/app/Images/scan-central-icon.png')}
          style={styles.picture}
          contentFit="cover"
        />
      ) : (
        <ScanIcon size="M" color={Colors.white} />
      )}
    </View>
  )
}

const ScanIcon = makeIcon({
  width: 40,
  height: 40,
  viewBox: '0 0 32 32',
  color: 'white',
  lines: [
    'M2 9V5A3 3 0 0 1 5 2H9M23 2H27A3 3 0 0 1 30 5V9M30 23V27A3 3 0 0 1 27 30H23M9 30H5A3 3 0 0 1 2 27V23',
    'M8 9.5V22.5M11.2 9.5V22.5M14.4 9.5V22.5M17.6 9.5V22.5M20.8 9.5V22.5M24 9.5V22.5',
  ],
  lineWidth: 2,
})

const styles = StyleSheet.create({
  circle: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.accent,
  },
  picture: { width: 60, height: 60 },
})
