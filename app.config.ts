import type { ConfigContext, ExpoConfig } from 'expo/config';

// A white-label build picks its brand here.
const brand = process.env.BRAND ?? 'demo';

export default ({ config }: ConfigContext): ExpoConfig => ({
  ...config,
  name: 'Proto',
  slug: 'proto',
  scheme: `proto-${brand}`,
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './assets/icon.png',
  ios: {
    bundleIdentifier: `org.example.${brand}`,
    supportsTablet: true,
    usesAppleSignIn: true,
    infoPlist: { ITSAppUsesNonExemptEncryption: false },
  },
  android: {
    package: `org.example.${brand}`,
    adaptiveIcon: { foregroundImage: './assets/icon.png', backgroundColor: '#ffffff' },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  plugins: [
    ['expo-build-properties', { android: { minSdkVersion: 26 }, ios: { deploymentTarget: '16.4' } }],
    ['expo-splash-screen', { image: './assets/icon.png', backgroundColor: '#ffffff', imageWidth: 160 }],
    ['expo-camera', { cameraPermission: 'Scan the code on the charger.', recordAudioAndroid: false }],
    ['expo-location', { locationWhenInUsePermission: 'Show chargers near you.' }],
    ['expo-image-picker', { photosPermission: 'Attach a photo to a report.' }],
    'expo-apple-authentication',
    'expo-font',
    'expo-localization',
    'expo-secure-store',
    'expo-sharing',
    'expo-web-browser',
    ['react-native-ble-plx', { neverForLocation: true }],
    ['react-native-auth0', { domain: 'example.invalid' }],
    ['@react-native-google-signin/google-signin', { iosUrlScheme: 'com.googleusercontent.apps.placeholder' }],
    ['@stripe/stripe-react-native', { merchantIdentifier: 'merchant.org.example', enableGooglePay: true }],
    ['react-native-maps', { androidGoogleMapsApiKey: 'placeholder', iosGoogleMapsApiKey: 'placeholder' }],
    ['onesignal-expo-plugin', { mode: 'development' }],
  ],
  extra: { brand },
});
