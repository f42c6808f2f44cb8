/*
 * Starts Bugsnag natively on both systems: its key goes into the manifest and Info.plist, its
 * start into the main application and the app delegate. The Android config wraps the given one,
 * and the iOS config wraps that. An empty key leaves the config as it is.
 */
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppDelegate,
  withInfoPlist,
  withMainApplication,
} from 'expo/config-plugins';

/** Puts a line after the anchor, unless it is there already: `expo prebuild` may run over an existing project. */
const insertAfter = (source: string, anchor: RegExp, line: string): string => {
  // The anchor is tested even if the line is there already, so a template that has changed stops
  // the prebuild instead of silently leaving the reporter out.
  if (!anchor.test(source))
    throw new Error(`Crash reports can't be started: the native project lacks ${anchor.source}`);
  // A function as the replacement keeps a `$` in the line literal. Without the g flag, the first
  // match alone gets the line.
  return source.includes(line) ? source : source.replace(anchor, (found) => `${found}\n${line}`);
};

const onAndroid: ConfigPlugin<string> = (config, apiKey) => {
  const withKey = withAndroidManifest(config, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, 'com.bugsnag.android.API_KEY', apiKey);
    return manifest;
  });
  return withMainApplication(withKey, (application) => {
    const file = application.modResults;
    file.contents = insertAfter(file.contents, /super\.onCreate\(\)/, '    com.bugsnag.android.Bugsnag.start(this)');
    return application;
  });
};

const onIOS: ConfigPlugin<string> = (config, apiKey) => {
  const withKey = withInfoPlist(config, (infoPlist) => {
    infoPlist.modResults.bugsnag = { apiKey };
    return infoPlist;
  });
  return withAppDelegate(withKey, (delegate) => {
    const file = delegate.modResults;
    // With the m flag the anchor is a whole line, so a longer import that begins with `import
    // React` isn't taken for it.
    file.contents = insertAfter(file.contents, /^import React$/m, 'import Bugsnag');
    file.contents = insertAfter(
      file.contents,
      /didFinishLaunchingWithOptions launchOptions[^{]*\{/,
      '    Bugsnag.start()',
    );
    return delegate;
  });
};

/** Starts the crash reporter's native part, without which its JavaScript refuses to start. */
const withCrashReports: ConfigPlugin<{ apiKey: string }> = (config, { apiKey }) =>
  apiKey ? onIOS(onAndroid(config, apiKey), apiKey) : config;

export default withCrashReports;
