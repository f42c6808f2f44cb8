/*
 * Checks the generated Xcode project against the brand's configuration, by matching text in its
 * plists, entitlements, sources and build settings. As on Android, the call defines the tests that
 * this system alone has and returns what the shared tests compare. `valuesOf` does most of the
 * reading. One test works without the project: it loads a font and looks at the payment sheet's
 * configuration.
 */
import brand from '@brand/app.json';
import { fontFiles } from '@brand/fonts';
import { loadAsync } from 'expo-font';

import { themeFactory } from '@/design_system';
import { createPaymentSheetConfig } from '@/features/payments/components/adding/createPaymentSheetConfig';

import { innerNameOf } from '../harness/innerNameOf';
import { allOf } from './allOf';
import type { Expectations } from './Expectations';

/**
 * Texts from `valuesOf` are joined before they are compared, so a key that is missing becomes an
 * empty string and fails its expectation.
 */
export const onIOS: Expectations = ({ read, key, auth0Callback }) => {
  // The native target is named after the brand without spaces, punctuation or underscores: `My
  // App_2` would give `MyApp2`. The paths of Info.plist and the entitlements depend on it.
  const target = brand.name.replace(/[\W_]/g, '');
  const infoPlist = read(`${target}/Info.plist`);
  /** The text, or the texts of the list, under each key of this name. */
  const valuesOf = (name: string, plist = infoPlist) =>
    allOf(
      allOf(plist, new RegExp(`<key>${name}</key>\\s*(<array>.*?</array>|<string>.*?</string>)`, 'gs')).join(),
      /<string>(.*?)</g,
    );
  const schemes = valuesOf('CFBundleURLSchemes');
  // Schemes that are registered for sign-in or development rather than for the app's own links.
  // They are left out of `registeredLinks` below.
  const ofOthers = [brand.id, brand.id.toLowerCase(), brand.googleSignInUrlScheme, `exp+${brand.slug}`];
  const settings = read('project.pbxproj');

  test('it listens for Auth0’s callback', async () => {
    expect(schemes).toContain((await auth0Callback()).protocol.slice(0, -1));
  });

  test('a release names Apple’s push service, a debug build the one for tests', () => {
    // Each build configuration begins with this text, so what stands before the first one is
    // dropped.
    const [, ...builds] = settings.split('isa = XCBuildConfiguration;');
    // Keeps the configurations that use the app's own entitlements, which leaves out those of the
    // project and of the push extension. Each becomes a pair such as `['Release', 'production']`;
    // without the setting, the pair would lack its second part and the comparison would fail.
    const environments = builds
      .filter((text) => text.includes(`/${target}.entitlements`))
      .map((text) => [...allOf(text, /^\t{3}name = (\w+)/gm), ...allOf(text, /APS_ENVIRONMENT = (\w+)/g)]);
    // The entitlement must keep the variable. A fixed value here would make the settings checked
    // below meaningless.
    expect(valuesOf('aps-environment', read(`${target}.entitlements`))).toEqual(['$(APS_ENVIRONMENT)']);
    expect(environments).toEqual([
      ['Debug', 'development'],
      ['Release', 'production'],
    ]);
  });

  test('the push extension runs wherever the app does', () => {
    // `allOf` drops duplicates, so a length of one means that all targets name the same version,
    // however often it occurs.
    expect(allOf(settings, /IPHONEOS_DEPLOYMENT_TARGET = ([\d.]+)/g)).toHaveLength(1);
  });

  test('the payment sheet gets the brand’s font by the name in its file, and none that isn’t loaded', async () => {
    const theme = themeFactory({ theme: 'LIGHT' }, { fontFamily: 'Open Sans' });
    // A function, because the configuration has to be built anew after the font has loaded.
    const font = () => createPaymentSheetConfig(theme, String).appearance?.primaryButton?.font;
    // This must come before `loadAsync`: it shows that a font which isn't loaded is left out
    // rather than named.
    expect(font()).toBeUndefined();
    await loadAsync('Open Sans-Bold', fontFiles.Bold);
    // iOS finds a font by the name inside its file, which can differ from the name it was loaded
    // under, here `Open Sans-Bold`.
    expect(font()).toEqual({ family: innerNameOf(String(fontFiles.Bold)) });
  });

  // What remains after the sign-in and development schemes are taken away are the app's own links,
  // joined by the hosts of its universal links.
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
        new RegExp(`<key>bugsnag</key>\\s*<dict>\\s*<key>apiKey</key>\\s*<string>${key}`),
      ],
      [
        'the crash reporter’s start',
        read('AppDelegate.swift'),
        /^import Bugsnag$.*didFinishLaunching[^{]*\{\s+Bugsnag\.start\(\)/ms,
      ],
      ['the scenes that iOS 27 asks for', infoPlist, 'EXExpoAppSceneDelegate'],
      ['what begins the app in its scene', read('AppDelegate.swift'), 'ExpoReactNativeFactoryProvider {'],
      ['both uses of the camera', valuesOf('NSCameraUsageDescription').join(), /Scan.*photo/],
      ['the use of photos', valuesOf('NSPhotoLibraryUsageDescription').join(), 'home charger'],
      ['the use of Bluetooth', valuesOf('NSBluetoothAlwaysUsageDescription').join(), 'charger'],
      ['the use of the position', valuesOf('NSLocationWhenInUseUsageDescription').join(), 'chargers'],
      ['no team without a name', settings, /^(?!.*team = undefined)/is],
      ['push without its location module', read('Podfile'), "ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'"],
      ['the brand’s version', valuesOf('CFBundleShortVersionString').join(), /^2\.3\.4$/],
      ['the brand’s build number', valuesOf('CFBundleVersion').join(), /^56$/],
    ],
  };
};
