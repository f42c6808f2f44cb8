// What the code expects of the Android and the iOS project, held against what `expo prebuild` makes.
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import brand from '@brand/app.json';
import { Platform } from 'react-native';

import { pathOf } from '@/navigation/links/publicHost';
import { auth0Identity } from '@/platform/identity/auth0Identity';

import { phone } from './harness/phone';
import { prebuild } from './harness/prebuild';

const KEY = '0123456789abcdef0123456789abcdef';
const read = prebuild({
  version: '2.3.4',
  buildNumber: 56,
  bugsnagApiKey: KEY,
  googleMapsApiKeys: { android: '', ios: '' },
});

const code = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => /(?<!\.test|\.web)\.tsx?$/.test(file))
  .map((file) => readFileSync(path.join('src', file), 'utf8'))
  .join('\n');

/** The first group of each match. */
const allOf = (text: string, pattern: RegExp): string[] => [
  ...new Set(Array.from(text.matchAll(pattern), ([, found = '']) => found)),
];

const openedSchemes = [
  'http',
  'https',
  ...allOf(readFileSync('src/platform/web_view/isSystemLink.ts', 'utf8'), /[(|](\w+)(?=[|)].*:\/i)/g),
  // Addresses that stand in a call of `openURL` or in a table of other apps.
  ...allOf(code, /(?:openURL\(|address: .*=> )['`]([\w-]+):/g),
];

const auth0Callback = async (): Promise<URL> => {
  await auth0Identity.signIn({ domain: brand.auth0Domain, clientId: 'client' });
  return new URL(String(phone.callsOf('A0Auth0.webAuth').at(-1)?.[1]));
};

const onAndroid = () => {
  const manifest = read('main/AndroidManifest.xml');
  const activity = (name: string) => allOf(manifest, new RegExp(`${name}"(.*?)</activity>`, 'gs')).join();

  test('it listens for Auth0’s callback', async () => {
    const { protocol, host, pathname } = await auth0Callback();
    for (const part of [`scheme="${protocol.slice(0, -1)}"`, `host="${host}"`, `pathPrefix="${pathname}"`]) {
      expect(activity('RedirectActivity')).toContain(part);
    }
  });

  test('it declares each permission that the code asks for', () => {
    const asked = [
      ...allOf(code, /(?:android\.permission|PermissionsAndroid\.PERMISSIONS)\.(\w+)/g),
      ...allOf(code, /\{([^{}]+)\} = PermissionsAndroid\.PERMISSIONS/g).flatMap((names) => allOf(names, /(\w+)/g)),
      // Libraries ask for these.
      'CAMERA',
      'ACCESS_COARSE_LOCATION',
    ];
    const declared = allOf(manifest, /<uses-permission android:name="android\.permission\.(\w+)"(?![^>]*"remove")/g);
    expect(asked.filter((name) => !declared.includes(name))).toEqual([]);
  });

  return {
    registeredLinks: [
      ...allOf(activity('MainActivity'), /scheme="(?!exp\+)([^"]+)"\/>/g).map((scheme) => `${scheme}://`),
      ...allOf(activity('MainActivity'), /host="([^"]+)"/g).map((host) => `https://${host}/`),
    ],
    declaredSchemes: allOf(allOf(manifest, /<queries>(.*)<\/queries>/gs).join(), /scheme="([^"]+)"/g),
    starter: 'MainApplication.kt',
    holds: [
      ['the crash reporter’s key', manifest, `"com.bugsnag.android.API_KEY" android:value="${KEY}"`],
      ['the crash reporter’s start', read('MainApplication.kt'), /super\.onCreate\(\)\s+[\w.]*Bugsnag\.start\(this\)/],
      ['some key for the map, which crashes without', manifest, /geo\.API_KEY" android:value="[^"]/],
      ['no link from before it was ended', read('MainActivity.kt'), /intent\.data = null\s+super\.onCreate/],
      ['push without its location module', read('gradle.properties'), 'onesignal.disableLocation=true'],
      ['the brand’s version', read('app/build.gradle'), 'versionName "2.3.4"'],
      ['the brand’s build number', read('app/build.gradle'), 'versionCode 56'],
    ] as const,
  };
};

const onIOS = () => {
  const target = brand.name.replace(/[\W_]/g, '');
  const infoPlist = read(`${target}/Info.plist`);
  /** The text, or the texts of the list, under each key of this name. */
  const valuesOf = (key: string, plist = infoPlist) =>
    allOf(
      allOf(plist, new RegExp(`<key>${key}</key>\\s*(<array>.*?</array>|<string>.*?</string>)`, 'gs')).join(),
      /<string>(.*?)</g,
    );
  const schemes = valuesOf('CFBundleURLSchemes');
  const ofOthers = [brand.id, brand.id.toLowerCase(), brand.googleSignInUrlScheme, `exp+${brand.slug}`];

  test('it listens for Auth0’s callback', async () => {
    expect(schemes).toContain((await auth0Callback()).protocol.slice(0, -1));
  });

  return {
    registeredLinks: [
      ...schemes.filter((scheme) => !ofOthers.includes(scheme)).map((scheme) => `${scheme}://`),
      ...allOf(read(`${target}.entitlements`), /applinks:([^<]+)/g).map((host) => `https://${host}/`),
    ],
    declaredSchemes: valuesOf('LSApplicationQueriesSchemes'),
    starter: 'AppDelegate.swift',
    holds: [
      [
        'the crash reporter’s key',
        infoPlist,
        new RegExp(`<key>bugsnag</key>\\s*<dict>\\s*<key>apiKey</key>\\s*<string>${KEY}`),
      ],
      [
        'the crash reporter’s start',
        read('AppDelegate.swift'),
        /^import Bugsnag$.*didFinishLaunching[^{]*\{\s+Bugsnag\.start\(\)/ms,
      ],
      ['both uses of the camera', valuesOf('NSCameraUsageDescription').join(), /Scan.*photo/],
      ['the use of photos', valuesOf('NSPhotoLibraryUsageDescription').join(), 'home charger'],
      ['the use of Bluetooth', valuesOf('NSBluetoothAlwaysUsageDescription').join(), 'charger'],
      ['the use of the position', valuesOf('NSLocationWhenInUseUsageDescription').join(), 'chargers'],
      ['push without its location module', read('Podfile'), "ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'"],
      ['the brand’s version', valuesOf('CFBundleShortVersionString').join(), /^2\.3\.4$/],
      ['the brand’s build number', valuesOf('CFBundleVersion').join(), /^56$/],
    ] as const,
  };
};

const project = Platform.OS === 'android' ? onAndroid() : onIOS();

test('the app understands the links that it is registered for', () => {
  expect(project.registeredLinks.map((start) => pathOf(`${start}page/settings`))).toEqual([
    'page/settings',
    'page/settings',
  ]);
});

test('it declares each scheme that the code opens', () => {
  expect(openedSchemes).toEqual(expect.arrayContaining(['sms', 'App-Prefs', 'waze']));
  expect(openedSchemes.filter((scheme) => !project.declaredSchemes.includes(scheme))).toEqual([]);
});

for (const [what, text, expected] of project.holds) test(`it holds ${what}`, () => expect(text).toMatch(expected));

test('without a key the crash reporter isn’t started', () => {
  expect(prebuild({ bugsnagApiKey: '' })(project.starter)).not.toContain('Bugsnag');
});
