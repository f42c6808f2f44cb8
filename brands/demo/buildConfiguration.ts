import type { BuildConfiguration } from '@/app/backend/BuildConfiguration';
import { operatingSystem } from '@/platform/device/operatingSystem';
import app from './app.json';

/** The browser build speaks with the backend that serves it; a phone has to be told the backend's address. */
const backend = new URL(
  process.env.EXPO_PUBLIC_BACKEND_URL || globalThis.window?.location?.origin || 'http://localhost:4000',
);

export const buildConfiguration: BuildConfiguration = {
  backendConfiguration: {
    schema: backend.protocol.replace(':', ''),
    host: { private: backend.host, public: process.env.EXPO_PUBLIC_PUBLIC_HOST || backend.host },
    oauth: {
      id: process.env.EXPO_PUBLIC_OAUTH_CLIENT_ID || 'charge-demo-app',
      secret: process.env.EXPO_PUBLIC_OAUTH_CLIENT_SECRET || 'charge-demo-secret',
    },
    internalAppVersion: app.version,
    environment: process.env.EXPO_PUBLIC_ENVIRONMENT,
    broadcast: { channel: '', endpoint: backend.origin },
    discover: { echoSubdomain: '' },
  },
  integrationConfiguration: {
    bugsnag: { apiKey: process.env.EXPO_PUBLIC_BUGSNAG_API_KEY || app.bugsnagApiKey },
    google: {
      clientId: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID,
      // Without keys of its own, the demo searches for places at its backend.
      ...(process.env.EXPO_PUBLIC_GOOGLE_MAPS_API_KEY
        ? { mapsApiKey: process.env.EXPO_PUBLIC_GOOGLE_MAPS_API_KEY }
        : { mapsApiKey: 'demo', mapsUrl: backend.origin }),
      ...(process.env.EXPO_PUBLIC_GOOGLE_PLACES_API_KEY
        ? { placesApiKey: process.env.EXPO_PUBLIC_GOOGLE_PLACES_API_KEY }
        : { placesApiKey: 'demo', placesUrl: backend.origin }),
    },
    browserMap: {
      lightStyle: process.env.EXPO_PUBLIC_MAP_STYLE_LIGHT || `${backend.origin}/map/light.json`,
      darkStyle: process.env.EXPO_PUBLIC_MAP_STYLE_DARK || `${backend.origin}/map/dark.json`,
    },
    onesignal: { appId: process.env.EXPO_PUBLIC_ONESIGNAL_APP_ID },
    platformPay: { merchantIdentifier: app.appleMerchantId, merchantCountryCode: 'DE' },
  },
  // In the browser the local backend plays Google; on a phone nothing does.
  hasGoogleLoginEnabled: operatingSystem === 'web' || Boolean(process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID),
};
