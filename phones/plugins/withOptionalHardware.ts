import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** Hardware that Google Play believes the app to need, because of its permissions and its upright screen. */
const HARDWARE = ['bluetooth', 'camera', 'camera.autofocus', 'location', 'screen.portrait', 'wifi'];

/** The app also works without this hardware, so every device may install it. */
const withOptionalHardware: ConfigPlugin = (config) =>
  withAndroidManifest(config, (android) => {
    android.modResults.manifest['uses-feature'] = HARDWARE.map((name) => ({
      $: { 'android:name': `android.hardware.${name}`, 'android:required': 'false' },
    }));
    return android;
  });

export default withOptionalHardware;
