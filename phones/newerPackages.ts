/**
 * Packages that are newer than those which Expo names for its SDK: the first version without the fault, and what
 * drivers met before it. `expo.install.exclude` in package.json keeps Expo's version check from complaining. Once Expo
 * names such a version itself, the package can go from both lists.
 */
export const newerPackages: Readonly<Record<string, readonly [mendedIn: string, fault: string]>> = {
  '@stripe/stripe-react-native': ['0.66.0', 'Android: paying without network ends the app; a warning at each start'],
  'react-native-maps': ['1.28.2', 'Android: pins and groups that are gone stay on the map, more with each move'],
  'react-native-reanimated': ['4.5.5', 'what an animation has reached is lost: an open drawer is unseen'],
  'react-native-screens': ['4.28.0', 'Android: about one start in a thousand crashes'],
  'react-native-webview': [
    '14.0.1',
    'iPhones: a page with many frames crashes the app; 13.16.2 brings a compiler along',
  ],
  'react-native-worklets': ['0.10.5', 'see react-native-reanimated, which it belongs to'],
};
