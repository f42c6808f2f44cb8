import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withMainActivity,
} from 'expo/config-plugins';

const LAUNCHER = 'android.intent.category.LAUNCHER';

/** The system keeps only what the icon started; anything else it would end at the last Back, and begin anew. */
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

/** Who comes back by the app's icon finds what they left: see `IconActivity.java`. Links still go to the main activity. */
const withIconActivity: ConfigPlugin = (config) =>
  withAndroidManifest(withLastBack(config), (android) => {
    const { activity: activities = [] } = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
    const main = AndroidConfig.Manifest.getMainActivityOrThrow(android.modResults);
    const filters = main['intent-filter'] ?? [];
    const ofIcon = filters.filter(({ category }) => category?.some(({ $ }) => $['android:name'] === LAUNCHER));
    // A project may be made anew over its old self.
    if (ofIcon.length === 0) return android;
    main['intent-filter'] = filters.filter((filter) => !ofIcon.includes(filter));
    activities.push({
      $: { ...main.$, 'android:name': 'icon.IconActivity', 'android:launchMode': 'standard' },
      'intent-filter': ofIcon,
    });
    return android;
  });

export default withIconActivity;
