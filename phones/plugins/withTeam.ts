import { type ConfigPlugin, IOSConfig, withXcodeProject } from 'expo/config-plugins';

/** For a brand without a team the push service's plugin leaves one called "undefined" in the project. */
const withTeam: ConfigPlugin = (config) =>
  withXcodeProject(config, (project) => {
    const xcode = project.modResults;
    IOSConfig.DevelopmentTeam.updateDevelopmentTeamForPbxproj(xcode, project.ios?.appleTeamId);
    // These attributes are those of an older Xcode, and of no use beside the build settings.
    IOSConfig.Target.getNativeTargets(xcode).forEach(([uuid]) =>
      xcode.removeTargetAttribute('DevelopmentTeam', { uuid }),
    );
    return project;
  });

export default withTeam;
