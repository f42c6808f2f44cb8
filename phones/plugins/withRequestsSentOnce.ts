/*
 * Gives React Native's networking module a client builder of the app's own. Offset 0 puts the line
 * before `loadReactNative(this)`, so the builder is set by the time React Native loads. The tag
 * lets a repeated prebuild find its own block.
 */
import { CodeGenerator, type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

/** Keeps Android from sending a payment twice by itself: see `SentOnce.java`. */
const withRequestsSentOnce: ConfigPlugin = (config) =>
  withMainApplication(config, (application) => {
    application.modResults.contents = CodeGenerator.mergeContents({
      src: application.modResults.contents,
      tag: 'requests-sent-once',
      anchor: /^ +loadReactNative\(this\)/,
      offset: 0,
      newSrc: '    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder(network.SentOnce())',
      comment: '//',
    }).contents;
    return application;
  });

export default withRequestsSentOnce;
