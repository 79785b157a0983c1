import { Alert } from 'react-native'

export interface AlertButton {
  text: string
  style?: 'default' | 'cancel' | 'destructive'
  /** Drawn as the one that people are expected to choose. */
  isPreferred?: boolean
  onPress?: () => void
}

/** The system's dialog: a title, perhaps a message, and buttons that each close it. One "OK" when none is given. */
export const showAlert = (title: string, message?: string, buttons?: AlertButton[]): void =>
  Alert.alert(title, message, buttons)
