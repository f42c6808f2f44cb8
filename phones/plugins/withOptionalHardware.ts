import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** What Google Play takes to be needed from the app's permissions and from its upright screen. */
const HARDWARE = ['bluetooth', 'camera', 'camera.autofocus', 'location', 'screen.portrait', 'wifi'];

/** The app has a road without each of these, so no device is kept from installing it. */
const withOptionalHardware: ConfigPlugin = (config) =>
  withAndroidManifest(config, (android) => {
    android.modResults.manifest['uses-feature'] = HARDWARE.map((name) => ({
      $: { 'android:name': `android.hardware.${name}`, 'android:required': 'false' },
    }));
    return android;
  });

export default withOptionalHardware;
