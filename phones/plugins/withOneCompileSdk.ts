import { CodeGenerator, type ConfigPlugin, withProjectBuildGradle } from 'expo/config-plugins';

/** `react-native-ble-manager` reads the SDK's version under a name of its own, and would take an old one. */
const withOneCompileSdk: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (gradle) => {
    gradle.modResults.contents = CodeGenerator.mergeContents({
      src: gradle.modResults.contents,
      tag: 'one-compile-sdk',
      anchor: /apply plugin: "expo-root-project"/,
      offset: 1,
      newSrc: 'ext.compileSdk = ext.compileSdkVersion',
      comment: '//',
    }).contents;
    return gradle;
  });

export default withOneCompileSdk;
