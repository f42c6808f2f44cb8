// Compares what the code expects of the Android and iOS projects with what `expo prebuild` makes.
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import brand from '@brand/app.json';
import { Platform } from 'react-native';

import { pathOf } from '@/navigation/links/publicHost';
import { auth0Identity } from '@/platform/identity/auth0Identity';

import packages from '../package.json';
import { phone } from './harness/phone';
import { prebuild } from './harness/prebuild';
import { newerPackages } from './newerPackages';
import { allOf } from './project/allOf';
import { onAndroid } from './project/onAndroid';
import { onIOS } from './project/onIOS';

const key = '0123456789abcdef0123456789abcdef';
const read = prebuild({
  version: '2.3.4',
  buildNumber: 56,
  bugsnagApiKey: key,
  googleMapsApiKeys: { android: '', ios: '' },
});

const code = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => /(?<!\.test|\.web)\.tsx?$/.test(file))
  .map((file) => readFileSync(path.join('src', file), 'utf8'))
  .join('\n');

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

const project = (Platform.OS === 'android' ? onAndroid : onIOS)({ read, code, key, auth0Callback });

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

test('no package is older than the version that mended it', () => {
  expect(packages.expo.install.exclude).toEqual(Object.keys(newerPackages));
  const older = Object.entries(newerPackages).filter(([name, [mendedIn]]) => {
    const { version } = JSON.parse(readFileSync(`node_modules/${name}/package.json`, 'utf8')) as { version: string };
    return version.localeCompare(mendedIn, 'en', { numeric: true }) < 0;
  });
  expect(older).toEqual([]);
});

test('without a key the crash reporter isn’t started', () => {
  expect(prebuild({ bugsnagApiKey: '' })(project.starter)).not.toContain('Bugsnag');
});
