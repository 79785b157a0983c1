import {
  getCrashlytics,
  recordError,
  setCrashlyticsCollectionEnabled,
} from '@react-native-firebase/crashlytics'
import { toReportedError } from './reportedError'

export const turnOnCrashReports = async (): Promise<void> => {
  await setCrashlyticsCollectionEnabled(getCrashlytics(), true)
}

/** For mistakes that the app survives. */
export const reportError = (error: unknown): void => {
  try {
    recordError(getCrashlytics(), toReportedError(error))
  } catch {}
}
