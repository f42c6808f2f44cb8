import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { ConfigContext, ExpoConfig } from 'expo/config';
import type demoBrand from './brands/demo/app.json';

// A white-label build picks its brand here.
const name = process.env.BRAND || 'demo';
const folder = `./brands/${name}`;
const brand = JSON.parse(readFileSync(path.join(__dirname, folder, 'app.json'), 'utf8')) as typeof demoBrand;
const publicHost = process.env.EXPO_PUBLIC_PUBLIC_HOST || brand.publicHost;

const CAMERA_USE = 'Scan the code on a charger.';
const BLUETOOTH_USE = 'Set up a charger near you.';

/** Links that the app hands to other apps. It has to name them, or it is told that nobody opens them. */
const OPENED_SCHEMES = ['http', 'https', 'mailto', 'tel', 'sms', 'App-Prefs', 'maps', 'waze'];

export default ({ config }: ConfigContext): ExpoConfig => ({
  ...config,
  name: brand.name,
  slug: brand.slug,
  // Links open the app by its public host, as "host://…" and "https://host/…".
  scheme: publicHost,
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: `${folder}/icon.png`,
  ios: {
    bundleIdentifier: brand.id,
    supportsTablet: true,
    usesAppleSignIn: true,
    associatedDomains: [`applinks:${publicHost}`],
    infoPlist: { ITSAppUsesNonExemptEncryption: false, LSApplicationQueriesSchemes: OPENED_SCHEMES },
  },
  android: {
    package: brand.id,
    adaptiveIcon: { foregroundImage: `${folder}/icon.png`, backgroundColor: brand.backgroundColor },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{ scheme: 'https', host: publicHost }],
      },
    ],
    // Packages ask for these; the app does without.
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: `${folder}/favicon.png` },
  plugins: [
    ['onesignal-expo-plugin', { mode: process.env.NODE_ENV === 'production' ? 'production' : 'development' }],
    [
      'expo-build-properties',
      {
        android: {
          minSdkVersion: 26,
          manifestQueries: { intent: OPENED_SCHEMES.map((scheme) => ({ action: 'VIEW', data: { scheme } })) },
        },
        ios: { deploymentTarget: '16.4' },
      },
    ],
    [
      'expo-splash-screen',
      {
        image: `${folder}/splash.png`,
        imageWidth: 160,
        backgroundColor: brand.backgroundColor,
        dark: { image: `${folder}/splash.png`, backgroundColor: brand.darkBackgroundColor },
      },
    ],
    ['expo-camera', { cameraPermission: CAMERA_USE, microphonePermission: false, recordAudioAndroid: false }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Show the chargers near you.',
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: 'Add a photo to a report.',
        cameraPermission: CAMERA_USE,
        microphonePermission: false,
      },
    ],
    'expo-apple-authentication',
    'expo-font',
    'expo-localization',
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-sharing',
    'expo-system-ui',
    'expo-web-browser',
    // Told "never for location", this one would take the map's permission away on Android 12 and newer.
    [
      '@orbital-systems/react-native-esp-idf-provisioning',
      { transport: 'ble', bluetoothAlwaysPermission: BLUETOOTH_USE },
    ],
    ['react-native-ble-manager', { neverForLocation: true, bluetoothAlwaysPermission: BLUETOOTH_USE }],
    ['react-native-auth0', { domain: brand.auth0Domain }],
    ['@react-native-google-signin/google-signin', { iosUrlScheme: brand.googleSignInUrlScheme }],
    ['@stripe/stripe-react-native', { merchantIdentifier: brand.appleMerchantId, enableGooglePay: true }],
    [
      'react-native-maps',
      {
        // Without any key Android's map would crash; with a wrong one it stays empty behind the pins.
        androidGoogleMapsApiKey: brand.googleMapsApiKeys.android || 'none',
        iosGoogleMapsApiKey: brand.googleMapsApiKeys.ios,
      },
    ],
  ],
  // Without this the Expo tools would take src/app for a folder of route files.
  extra: { brand: name, router: { root: 'src/navigation' } },
});
