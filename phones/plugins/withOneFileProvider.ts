import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/**
 * The payment service and the web view register a file provider at the same address, and Android heeds only one of
 * them. The web view's stays, and serves the folders of both: see `file_provider_paths.xml`.
 */
const withOneFileProvider: ConfigPlugin = (config) =>
  withAndroidManifest(config, (android) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
    const provider = { $: { 'android:name': 'com.reactnativestripesdk.StripeFileProvider', 'tools:node': 'remove' } };
    Object.assign(application, { provider: [provider] });
    return android;
  });

export default withOneFileProvider;
