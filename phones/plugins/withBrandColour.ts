import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins';

/** Android draws its own dialogs, date picker and text cursor in the accent colour. */
const withBrandColour: ConfigPlugin = (config) =>
  withAndroidStyles(config, (styles) => {
    styles.modResults = AndroidConfig.Styles.assignStylesValue(styles.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'colorAccent',
      // The config's `primaryColor`.
      value: '@color/colorPrimary',
    });
    return styles;
  });

export default withBrandColour;
