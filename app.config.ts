import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { ConfigContext, ExpoConfig } from 'expo/config';
import type demoBrand from './brands/demo/app.json';

const BLUETOOTH_USE = 'Set up a charger near you.';
const CAMERA_USE = 'Scan the code on a charger, or take a photo of your home charger.';

/** Schemes of links to other apps. To phones, a scheme that isn't named here is one that nobody opens. */
const OPENED_SCHEMES = ['http', 'https', 'mailto', 'tel', 'sms', 'App-Prefs', 'maps', 'waze'];

const OLDEST_IOS = '16.4';

export default ({ config }: ConfigContext): ExpoConfig => {
  // `BRAND` chooses the brand of the build. The Expo tools load this file before `.env`, and call it again afterwards.
  const folder = `./brands/${process.env.BRAND || 'demo'}`;
  const brand = JSON.parse(readFileSync(path.join(__dirname, folder, 'app.json'), 'utf8')) as typeof demoBrand;
  const publicHost = process.env.EXPO_PUBLIC_PUBLIC_HOST || brand.publicHost;
  const bugsnagApiKey = process.env.EXPO_PUBLIC_BUGSNAG_API_KEY || brand.bugsnagApiKey;

  return {
    ...config,
    name: brand.name,
    slug: brand.slug,
    // Links open the app by its public host, as "host://…" and "https://host/…".
    scheme: publicHost,
    version: brand.version,
    orientation: 'portrait',
    userInterfaceStyle: 'automatic',
    icon: `${folder}/icon.png`,
    primaryColor: brand.primaryColor,
    ios: {
      bundleIdentifier: brand.id,
      buildNumber: String(brand.buildNumber),
      appleTeamId: brand.appleTeamId || undefined,
      supportsTablet: true,
      usesAppleSignIn: true,
      associatedDomains: [`applinks:${publicHost}`],
      infoPlist: { ITSAppUsesNonExemptEncryption: false, LSApplicationQueriesSchemes: OPENED_SCHEMES },
    },
    android: {
      package: brand.id,
      versionCode: brand.buildNumber,
      adaptiveIcon: { foregroundImage: `${folder}/icon.png`, backgroundColor: brand.backgroundColor },
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          category: ['BROWSABLE', 'DEFAULT'],
          data: [{ scheme: 'https', host: publicHost }],
        },
      ],
      // Asked together with the permissions for scanning and connecting, which the Bluetooth plugin declares.
      permissions: ['android.permission.BLUETOOTH_ADVERTISE'],
      // Packages ask for these permissions, but the app doesn't need them.
      blockedPermissions: [
        'android.permission.RECORD_AUDIO',
        'android.permission.SYSTEM_ALERT_WINDOW',
        'android.permission.READ_EXTERNAL_STORAGE',
      ],
    },
    web: { bundler: 'metro', output: 'single', favicon: `${folder}/favicon.png` },
    plugins: [
      // The first plugin runs last.
      './phones/plugins/withTeam.ts',
      [
        'onesignal-expo-plugin',
        { mode: '$(APS_ENVIRONMENT)', iPhoneDeploymentTarget: OLDEST_IOS, disableLocation: true },
      ],
      './phones/plugins/withPushEnvironment.ts',
      ['./phones/plugins/withCrashReports.ts', { apiKey: bugsnagApiKey }],
      './phones/plugins/withLinksOpenedOnce.ts',
      './phones/plugins/withAndroidFiles.ts',
      './phones/plugins/withBrandColour.ts',
      './phones/plugins/withIconActivity.ts',
      './phones/plugins/withOneCompileSdk.ts',
      './phones/plugins/withOneFileProvider.ts',
      './phones/plugins/withOptionalHardware.ts',
      './phones/plugins/withRequestsSentOnce.ts',
      './phones/plugins/withWaryWebPages.ts',
      [
        'expo-build-properties',
        {
          android: {
            minSdkVersion: 26,
            manifestQueries: { intent: OPENED_SCHEMES.map((scheme) => ({ action: 'VIEW', data: { scheme } })) },
          },
          // An app without scenes, built with Xcode 27, ends at its start.
          ios: { deploymentTarget: OLDEST_IOS, enableSceneSupport: true },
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
          // The app never asks for it, but a package has code that could: without a reason Apple refuses the app.
          motionUsagePermission: 'Your movements are not used.',
        },
      ],
      [
        'expo-image-picker',
        {
          photosPermission: 'Choose a photo of your home charger.',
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
      // If this plugin were told "never for location", it would remove the map's permission on Android 12 and newer.
      [
        '@orbital-systems/react-native-esp-idf-provisioning',
        { transport: 'ble', bluetoothAlwaysPermission: BLUETOOTH_USE },
      ],
      ['react-native-ble-manager', { neverForLocation: true, bluetoothAlwaysPermission: BLUETOOTH_USE }],
      // The sign-in returns to "<id>://…" in small letters, where the plugin would expect "<id>.auth0://…".
      ['react-native-auth0', { domain: brand.auth0Domain, customScheme: brand.id.toLowerCase() }],
      ['@react-native-google-signin/google-signin', { iosUrlScheme: brand.googleSignInUrlScheme }],
      ['@stripe/stripe-react-native', { merchantIdentifier: brand.appleMerchantId, enableGooglePay: true }],
      [
        'react-native-maps',
        {
          // Without any key Android's map would crash. With a wrong one it only stays empty behind the pins.
          androidGoogleMapsApiKey: brand.googleMapsApiKeys.android || 'none',
          iosGoogleMapsApiKey: brand.googleMapsApiKeys.ios,
        },
      ],
    ],
    // Without this the Expo tools would take src/app for a folder of route files.
    extra: { router: { root: 'src/navigation' } },
  };
};
