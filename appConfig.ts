import type { ExpoConfig } from 'expo/config'
import { withAndroidManifest } from 'expo/config-plugins'
import { readSettings } from './app/platform/settingValues'

const settings = readSettings(process.env)
const host = (origin: string) => new URL(origin).host
const webHosts = [host(settings.WEB_ORIGIN_PROD), host(settings.WEB_ORIGIN_TEST)]

const APP_ID = 'com.dudovadizivad.app'
const PHOTO_PERMISSION = 'Choose photos of products to send them to the reviewers.'
const CAMERA_PERMISSION = 'Scan the barcodes of products and take photos of them.'
const LOCATION_PERMISSION = 'Photos of products can be sent from the United States and Canada.'

/** The app asks whether these can be opened, which phones answer only for schemes that are declared. */
const probedSchemes = { ios: ['mailto', 'itms-apps'], android: ['mailto', 'market'] }

const config: ExpoConfig = {
  name: 'DudovAdizivad',
  slug: 'dudovadizivad',
  scheme: 'dudovadizivad',
  version: settings.APP_VERSION,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  platforms: ['android', 'ios', 'web'],
  extra: { settings },
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  ios: {
    bundleIdentifier: APP_ID,
    supportsTablet: false,
    usesAppleSignIn: true,
    // For push messages. Xcode turns it into "production" when it signs for the store.
    entitlements: { 'aps-environment': 'development' },
    associatedDomains: webHosts.map(name => `applinks:${name}`),
    googleServicesFile: process.env.GOOGLE_SERVICES_PLIST ?? './assets/services/GoogleService-Info.plist',
    infoPlist: {
      LSApplicationQueriesSchemes: probedSchemes.ios,
    },
  },
  android: {
    package: APP_ID,
    // The scanner asks for the coarse position alone.
    blockedPermissions: ['android.permission.ACCESS_FINE_LOCATION'],
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#0F9494' },
    googleServicesFile: process.env.GOOGLE_SERVICES_JSON ?? './assets/services/google-services.json',
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: webHosts.flatMap(name => [
          { scheme: 'https', host: name, pathPrefix: '/product' },
          { scheme: 'https', host: name, pathPrefix: '/list' },
          { scheme: 'https', host: name, pathPrefix: '/splash' },
        ]),
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
  },
  plugins: [
    [
      'expo-splash-screen',
      { image: './assets/splash-icon.png', imageWidth: 200, backgroundColor: '#0F9494' },
    ],
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
    [
      'expo-image-picker',
      // False would block a permission for the whole app on Android.
      {
        photosPermission: PHOTO_PERMISSION,
        cameraPermission: CAMERA_PERMISSION,
        microphonePermission: false,
      },
    ],
    [
      'expo-camera',
      { cameraPermission: CAMERA_PERMISSION, microphonePermission: false, recordAudioAndroid: false },
    ],
    // Two short sounds while the app is open: no microphone, no playback in the background.
    [
      'expo-audio',
      { microphonePermission: false, recordAudioAndroid: false, enableBackgroundPlayback: false },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: LOCATION_PERMISSION,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: false,
      },
    ],
    'expo-apple-authentication',
    'expo-secure-store',
    'expo-screen-orientation',
    'expo-asset',
    'expo-image',
    '@react-native-community/datetimepicker',
    // Swift packages do not link as static frameworks, and the Google sign-in brings shared pods.
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/crashlytics',
    '@react-native-google-signin/google-signin',
  ],
}

export default withAndroidManifest(config, project => {
  const { manifest } = project.modResults
  const intent = probedSchemes.android.map(scheme => ({
    action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
    data: [{ $: { 'android:scheme': scheme } }],
  }))
  manifest.queries = [...(manifest.queries ?? []), { intent }]
  return project
})
