import { PermissionsAndroid } from 'react-native'

const { PERMISSIONS, RESULTS } = PermissionsAndroid

/** Asks for the coarse position alone. The location package would ask for the exact one too. */
export const askForPosition = async (): Promise<boolean> => {
  if (await PermissionsAndroid.check(PERMISSIONS.ACCESS_COARSE_LOCATION)) return true
  const answer = await PermissionsAndroid.request(PERMISSIONS.ACCESS_COARSE_LOCATION, {
    title: 'Geolocation Permission',
    message: 'Can we access your location?',
    buttonPositive: 'OK',
  })
  return answer === RESULTS.GRANTED
}
