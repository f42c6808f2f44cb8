/*
 * Swaps the web view's package for the app's own in the list that the main application hands to
 * React Native. Offset 1 puts `replaceAll` inside the `apply` block, where it acts on that list;
 * other packages stay as they are.
 */
import { CodeGenerator, type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

/** Keeps the camera and the position from web pages: see `WaryWebViewPackage.java`. */
const withWaryWebPages: ConfigPlugin = (config) =>
  withMainApplication(config, (application) => {
    application.modResults.contents = CodeGenerator.mergeContents({
      src: application.modResults.contents,
      tag: 'wary-web-pages',
      anchor: /PackageList\(this\)\.packages\.apply \{/,
      offset: 1,
      newSrc:
        '          replaceAll { if (it is com.reactnativecommunity.webview.RNCWebViewPackage) webview.WaryWebViewPackage() else it }',
      comment: '//',
    }).contents;
    return application;
  });

export default withWaryWebPages;
