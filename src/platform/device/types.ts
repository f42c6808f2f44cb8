export interface DeviceDescription {
  /** Stays the same for as long as the app is installed, whatever the app stores or wipes. */
  id: string;
  hardware: string;
  manufacturer: string;
  model: string;
  /** Null in a browser, where an app has neither id nor version. */
  appId: string | null;
  appVersion: string | null;
  appBuild: string | null;
}
