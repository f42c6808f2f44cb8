import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withMainActivity,
} from 'expo/config-plugins';

const LAUNCHER = 'android.intent.category.LAUNCHER';

/** At the last Back, Android keeps only an activity that the icon started: after any other, the app starts anew. */
const withLastBack: ConfigPlugin = (config) =>
  withMainActivity(config, (activity) => {
    activity.modResults.contents = CodeGenerator.mergeContents({
      src: activity.modResults.contents,
      tag: 'last-back',
      anchor: /override fun invokeDefaultOnBackPressed\(\)/,
      offset: 1,
      newSrc: '      if (moveTaskToBack(false)) return',
      comment: '//',
    }).contents;
    return activity;
  });

/** Lets the app's icon lead back to where the user was: see `IconActivity.java`. Links still open the main activity. */
const withIconActivity: ConfigPlugin = (config) =>
  withAndroidManifest(withLastBack(config), (android) => {
    const { activity: activities = [] } = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
    const main = AndroidConfig.Manifest.getMainActivityOrThrow(android.modResults);
    const filters = main['intent-filter'] ?? [];
    const ofIcon = filters.filter(({ category }) => category?.some(({ $ }) => $['android:name'] === LAUNCHER));
    // `expo prebuild` may run over an existing project.
    if (ofIcon.length === 0) return android;
    main['intent-filter'] = filters.filter((filter) => !ofIcon.includes(filter));
    activities.push({
      $: { ...main.$, 'android:name': 'icon.IconActivity', 'android:launchMode': 'standard' },
      'intent-filter': ofIcon,
    });
    return android;
  });

export default withIconActivity;
