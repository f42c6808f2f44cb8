import { type ConfigPlugin, withXcodeProject } from 'expo/config-plugins';

/**
 * Apple's push service has a separate environment for tests, and refuses a build that names another one than its
 * profile. The entitlement says `$(APS_ENVIRONMENT)`, which Xcode replaces to suit what it builds.
 */
const withPushEnvironment: ConfigPlugin = (config) =>
  withXcodeProject(config, (project) => {
    project.modResults.addBuildProperty('APS_ENVIRONMENT', 'development', 'Debug');
    project.modResults.addBuildProperty('APS_ENVIRONMENT', 'production', 'Release');
    return project;
  });

export default withPushEnvironment;
