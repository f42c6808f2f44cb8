import { type ConfigPlugin, withXcodeProject } from 'expo/config-plugins';

/**
 * Apple's push service has a test environment of its own, and a build that names the other one than its profile is
 * refused. The entitlement says `$(APS_ENVIRONMENT)`, which Xcode fills in by what it builds.
 */
const withPushEnvironment: ConfigPlugin = (config) =>
  withXcodeProject(config, (project) => {
    project.modResults.addBuildProperty('APS_ENVIRONMENT', 'development', 'Debug');
    project.modResults.addBuildProperty('APS_ENVIRONMENT', 'production', 'Release');
    return project;
  });

export default withPushEnvironment;
