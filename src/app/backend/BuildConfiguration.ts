/** The values in which one build differs from another; the code holds none of them. */
export interface BuildConfiguration {
  backendConfiguration: {
    /** "https" */
    schema: string;
    /** `private` serves the API; `public` stands in the links that open the app. */
    host: { private: string; public: string };
    oauth: { id: string; secret: string };
    internalAppVersion: string;
    /** "qa" marks a build for testers. */
    environment?: string;
    /** Ask the backend at start whether the operator has moved to another host. */
    shouldMigrate?: boolean;
    broadcast: BroadcastSettings;
    /** Developers choose their server where this is absent or names an `echoSubdomain`. */
    discover?: DeveloperDiscovery;
  };
  integrationConfiguration: {
    bugsnag: { apiKey?: string; codeBundleId?: string };
    google: {
      clientId?: string;
      mapsApiKey?: string;
      placesApiKey?: string;
      /** Servers that answer in place of Google's own. */
      placesUrl?: string;
      mapsUrl?: string;
    };
    /** Addresses of the styles with which a browser draws its map; without them it shows land and borders only. */
    browserMap?: { lightStyle?: string; darkStyle?: string };
    onesignal: { appId?: string };
    platformPay: { merchantIdentifier?: string; merchantCountryCode?: string };
  };
  hasGoogleLoginEnabled?: boolean;
}

/** A service that lists the deployments a developer may point the app at, and each one's tenants. */
interface DeveloperDiscovery {
  /** Empty: there is no discovery. */
  echoSubdomain: string;
  endpoint?: string;
  listInstancesPath?: string;
  /** How developers' servers are named, so that their names can be shown short: ".dev.example.org" */
  domain?: string;
  /** How the hosts of servers on developers' own machines end; they also begin with `localPrefix`: "local." */
  localDomain?: string;
  localPrefix?: string;
}

/** Where the realtime service stands, and what its channel names begin with. */
export interface BroadcastSettings {
  channel: string;
  endpoint: string;
}
