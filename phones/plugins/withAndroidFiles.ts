import { cpSync } from 'node:fs';
import path from 'node:path';
import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

/** Copies `phones/android/` over the app's sources. A resource there replaces a package's resource of the same name. */
const withAndroidFiles: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const { projectRoot, platformProjectRoot } = project.modRequest;
      cpSync(path.join(projectRoot, 'phones/android'), path.join(platformProjectRoot, 'app/src/main'), {
        recursive: true,
      });
      return project;
    },
  ]);

export default withAndroidFiles;
