/*
 * Checks the generated Android project against the app's code and its packages, mostly by matching
 * text in manifests, Gradle files and sources. Calling the function defines the tests that Android
 * alone has, and returns the texts and links for tests that both systems share. The manifest is
 * read once and used by nearly every test, while the packages' own files supply what the app has
 * to match. One test is different: it plays through a payment with a fake processor.
 */
import { NativeModules } from 'react-native';

import { themeConfiguration } from '@/app/brand/brandConfiguration';
import { sentOnce } from '@/backend_client/http/sentOnce';

import { processor } from '../fakes/paymentSheet';
import { allOf } from './allOf';
import { androidPackages } from './androidPackages';
import type { Expectations } from './Expectations';

/** Hardware that Google Play believes an app to need, unless the app says otherwise. */
const IMPLIED_HARDWARE = [
  [/permission\.BLUETOOTH(_ADMIN)?"/, ['bluetooth']],
  [/permission\.CAMERA"/, ['camera', 'camera.autofocus']],
  [/permission\.ACCESS_\w+_LOCATION"/, ['location']],
  [/permission\.(ACCESS|CHANGE)_WIFI_STATE"/, ['wifi']],
  [/screenOrientation="portrait"/, ['screen.portrait']],
] as const;

/**
 * The call itself registers tests, so it has to happen while Jest is still collecting them, not
 * inside a test.
 */
export const onAndroid: Expectations = ({ read, code, key, auth0Callback }) => {
  const manifest = read('main/AndroidManifest.xml');
  // The text from the end of the activity's name to its closing tag, so attributes before the name
  // aren't in it. An activity that is missing gives an empty string.
  const activity = (name: string) => allOf(manifest, new RegExp(`${name}"(.*?)</activity>`, 'gs')).join();
  // Gradle merges the packages' manifests into the app's, so what a package declares counts for
  // the finished app too.
  const manifests = [manifest, ...androidPackages.map((readPackage) => readPackage('src/main/AndroidManifest.xml'))];

  test('it listens for Auth0’s callback', async () => {
    const { protocol, host, pathname } = await auth0Callback();
    // `protocol` ends with a colon, which the manifest leaves out: `https:` becomes `https`.
    for (const part of [`scheme="${protocol.slice(0, -1)}"`, `host="${host}"`, `pathPrefix="${pathname}"`]) {
      expect(activity('RedirectActivity')).toContain(part);
    }
  });

  test('it declares each permission that the code asks for', () => {
    // Permissions occur in two forms. `PermissionsAndroid.PERMISSIONS.CAMERA` gives CAMERA
    // directly; `{ A, B } = PermissionsAndroid.PERMISSIONS` first gives the text between the
    // braces, which is then split into A and B.
    const asked = [
      ...allOf(code, /(?:android\.permission|PermissionsAndroid\.PERMISSIONS)\.(\w+)/g),
      ...allOf(code, /\{([^{}]+)\} = PermissionsAndroid\.PERMISSIONS/g).flatMap((names) => allOf(names, /(\w+)/g)),
      // Permissions that libraries ask for.
      'CAMERA',
      'ACCESS_COARSE_LOCATION',
    ];
    // The lookahead skips an entry marked `tools:node="remove"`, since that one takes the
    // permission away instead of declaring it.
    const declared = allOf(manifest, /<uses-permission android:name="android\.permission\.(\w+)"(?![^>]*"remove")/g);
    expect(asked.filter((name) => !declared.includes(name))).toEqual([]);
  });

  test('no device is kept from installing it for want of hardware', () => {
    // A single manifest with the sign is enough. For example, CAMERA in a package's manifest makes
    // both `camera` and `camera.autofocus` due, and each must be listed as not required.
    const needed = IMPLIED_HARDWARE.filter(([sign]) => manifests.some((text) => sign.test(text)));
    const optional = allOf(
      manifest,
      /<uses-feature android:name="android\.hardware\.([\w.]+)" android:required="false"/g,
    );
    expect(needed.flatMap(([, hardware]) => hardware).filter((name) => !optional.includes(name))).toEqual([]);
  });

  test('file providers that share an address are merged into one, with the folders of all', () => {
    // Reads each provider's short class name, its address as written, placeholders included, and
    // the file that lists its folders. `readPackage` is kept so that this file can be read from
    // the same package later.
    const providers = androidPackages.flatMap((readPackage) =>
      allOf(readPackage('src/main/AndroidManifest.xml'), /<provider(.*?)<\/provider>/gs).map((text) => ({
        name: allOf(text, /android:name="[\w.]*?(\w+)"/g)[0],
        address: allOf(text, /authorities="([^"]+)"/g)[0],
        folders: `res/xml/${allOf(text, /@xml\/(\w+)/g)[0]}.xml`,
        readPackage,
      })),
    );
    // Compares by identity, so a provider doesn't count as sharing an address with itself.
    const sharing = providers.filter((one) =>
      providers.some((other) => other !== one && other.address === one.address),
    );
    // Drops the providers that the app's manifest removes. Exactly one may be left: with two, the
    // address would still clash, and with none, nobody would serve the files.
    const [left, ...more] = sharing.filter(({ name }) => !new RegExp(`\\.${name}"[^>]*"remove"`).test(manifest));
    // The first value demands that there is a clash at all. Once the packages no longer share an
    // address, the test fails and shows that the removal has lost its reason.
    expect([sharing.length > 1, left !== undefined, more]).toEqual([true, true, []]);

    // Whitespace is collapsed first, so that an entry spread over several lines equals the same
    // entry on one line.
    const foldersOf = (text: string) => allOf(text.replace(/\s+/g, ' '), /<([\w-]+-path [^>]*?) ?\/>/g);
    // The folders of all sharing providers are due, including those of the removed ones. The app's
    // resource under the remaining provider's file name must list them all, and may list more.
    const due = sharing.flatMap(({ readPackage, folders }) => foldersOf(readPackage(`src/main/${folders}`)));
    expect(foldersOf(read(left?.folders ?? ''))).toEqual(expect.arrayContaining(due));
  });

  test('all packages are compiled against the same SDK', () => {
    const gradles = androidPackages.flatMap((readPackage) =>
      ['', '.kts'].map((end) => readPackage(`build.gradle${end}`)),
    );
    // Takes the name under which a package looks the version up: `compileSdkVersion
    // safeExtGet('compileSdkVersion', 35)` gives compileSdkVersion. A name that the project
    // doesn't define would let the package fall back to a version of its own.
    const asked = allOf(gradles.join('\n'), /compileSdk\w*[ =]+\w+\(["'](\w+)/g);
    // Besides the usual name, each alias in the root Gradle file counts, such as `ext.compileSdk =
    // ext.compileSdkVersion`, which gives compileSdk.
    const given = [
      'compileSdkVersion',
      ...allOf(read('android/build.gradle'), /^ext\.(\w+) = ext\.compileSdkVersion$/gm),
    ];
    expect(asked.filter((name) => !given.includes(name))).toEqual([]);
  });

  test('web pages get neither camera nor position, however the library sets its view up', () => {
    const ours = read('WaryWebViewPackage.java');
    expect(read('MainApplication.kt')).toMatch(/if \(it is [\w.]*RNCWebViewPackage\) webview\.WaryWebViewPackage\(\)/);
    // The refusal must be the first statement of the method, so nothing can come before it.
    expect(ours).toMatch(/onPermissionRequest\([^{]*\{\s*request\.deny\(\);/);
    expect(ours).toMatch(/onGeolocationPermissionsShowPrompt\([^{]*\{\s*callback\.invoke\(origin, false,/);

    const library = androidPackages
      .map((readPackage) => readPackage('src/main/java/com/reactnativecommunity/webview/RNCWebViewManagerImpl.kt'))
      .join('');
    // Cuts the library's source at its functions, which are indented by four spaces, and keeps
    // those whose body calls `setupWebChromeClient`. Each of them can install the library's own
    // chrome client again.
    const setters = library
      .split(/\n {4}(?:private )?fun /)
      .filter((text) => /\n {6,}setupWebChromeClient\(/.test(text));
    const names = setters.flatMap((text) => allOf(text, /^(\w+)/g));
    // Guards the next check: if the library's source moved or changed its layout, the list would
    // be empty and nothing would be compared.
    expect(names).toContain('setAllowsFullscreenVideo');
    // Every such setter needs an override in the app's class, public or protected, or the
    // library's client would take the place of the app's.
    expect(names.filter((name) => !new RegExp(`@Override\\s+p\\w+ \\w+ ${name}\\(`).test(ours))).toEqual([]);
  });

  test('Android’s HTTP client doesn’t repeat payments, but follows redirects', () => {
    const { headers } = sentOnce({ headers: { Accept: 'application/json' } });
    // The header's name is written in both TypeScript and Java. Reading it from the Java source
    // makes the test fail if the two drift apart.
    const [mark = ''] = allOf(read('SentOnce.java'), /MARK = "(.*?)"/g);
    expect(headers).toEqual({ Accept: 'application/json', [mark]: '1' });
    expect(read('MainApplication.kt')).toMatch(/setCustomClientBuilder\(network\.SentOnce\(\)\)/);
    expect(read('SentOnce.java')).toMatch(/isSentOn = response\.isRedirect\(\)/);
  });

  test('the card sheet outlasts a visit to the bank’s app that ends at the app’s icon', async () => {
    // Not awaited yet: the sheet stays open while the visit to the bank's app is played through
    // below.
    const answer: unknown = NativeModules.StripeSdk.presentPaymentSheet();
    // The inner lookahead keeps a match from running past `</activity>`, so this is the one
    // activity that holds the launcher category.
    const [launcher = ''] = allOf(manifest, /<activity ((?:(?!<\/activity>).)*category\.LAUNCHER")/gs);
    // Android brings such an activity to the front without the screens above it.
    if (launcher.includes('"singleTask"')) processor.closeSheet();
    // If the sheet was closed above, the confirmation comes too late and the answer is no longer
    // the empty object of a success.
    processor.confirm();
    expect(await answer).toEqual({});
    // Without it, links would open the app a second time.
    expect(activity('MainActivity')).toContain('"singleTask"');
    // The class name leads to its source: `icon.IconActivity` becomes `icon/IconActivity.java`.
    // That activity may open the main one just when it is the root of its task; otherwise it would
    // cover the screens the user left.
    const [started = ''] = allOf(launcher, /android:name="([\w.]+)"/g);
    expect(read(`${started.replaceAll('.', '/')}.java`)).toMatch(/if \(isTaskRoot\(\)\) startActivity\(.*MainActivity/);
  });

  return {
    registeredLinks: [
      ...allOf(activity('MainActivity'), /scheme="(?!exp\+)([^"]+)"\/>/g).map((scheme) => `${scheme}://`),
      ...allOf(activity('MainActivity'), /host="([^"]+)"/g).map((host) => `https://${host}/`),
    ],
    declaredSchemes: allOf(allOf(manifest, /<queries>(.*)<\/queries>/gs).join(), /scheme="([^"]+)"/g),
    starter: 'MainApplication.kt',
    holds: [
      ['the crash reporter’s key', manifest, `"com.bugsnag.android.API_KEY" android:value="${key}"`],
      ['the crash reporter’s start', read('MainApplication.kt'), /super\.onCreate\(\)\s+[\w.]*Bugsnag\.start\(this\)/],
      ['some key for the map, which crashes without', manifest, /geo\.API_KEY" android:value="[^"]/],
      ['no link from before it was ended', read('MainActivity.kt'), /intent\.data = null\s+super\.onCreate/],
      [
        'what keeps the app at the last Back',
        read('MainActivity.kt'),
        /BackPressed\(\) \{[^}]*if \(moveTaskToBack\(false\)\) return/,
      ],
      ['push without its location module', read('gradle.properties'), 'onesignal.disableLocation=true'],
      ['the brand’s version', read('app/build.gradle'), 'versionName "2.3.4"'],
      ['the brand’s build number', read('app/build.gradle'), 'versionCode 56'],
      ['the theme’s colour', read('values/colors.xml'), `"colorPrimary">${themeConfiguration.light?.colorPrimary}<`],
      ['that colour for dialogs', read('values/styles.xml'), /"AppTheme".*"colorAccent">@color\/colorPrimary</s],
    ],
  };
};
