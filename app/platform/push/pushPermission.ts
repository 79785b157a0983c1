import { AuthorizationStatus, getMessaging, requestPermission } from '@react-native-firebase/messaging'

/** iOS first delivers quietly, without a question. */
export const askPushPermission = async (): Promise<boolean> => {
  const status = await requestPermission(getMessaging(), { provisional: true })
  return status === AuthorizationStatus.AUTHORIZED || status === AuthorizationStatus.PROVISIONAL
}
