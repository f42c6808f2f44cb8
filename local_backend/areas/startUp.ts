/*
 * Answers what the app asks while starting: whether its version is recent enough, and lists such
 * as countries and currencies. Only the version check can refuse; the other handlers return stored
 * or fixed values.
 */
import { mixed, object, string } from 'yup';
import type { Answers } from '../http/Answers';
import { HERE } from '../http/HERE';
import { read } from '../http/read';
import { Refusal } from '../http/Refusal';
import { operatorOf } from '../world/operatorOf';

/** Older versions are told to upgrade. */
const OLDEST_VERSION = '1.0.0';

/**
 * Numeric comparison treats each run of digits as a number, so "1.9.0" is older than "1.10.0"; as
 * plain text it would sort after it.
 */
const isOlder = (version: string, than: string): boolean =>
  version.localeCompare(than, undefined, { numeric: true }) < 0;

export const startUpArea = {
  getStatus: () => {},

  createUpgradeCheck: ({ body }) => {
    const { version } = read(object({ version: string().required(), platform: mixed().required() }), body);
    // A version equal to the oldest one still passes, since only a smaller one is refused.
    if (!isOlder(version, OLDEST_VERSION)) return;
    // Status 426 means that an upgrade is required; the links tell the app which store page to
    // open.
    throw new Refusal(426, 'Please install the newest version.', {
      storeLinks: { ios: `${HERE}/documents/store/ios`, android: `${HERE}/documents/store/android` },
    });
  },

  /** Empty values: this operator doesn't move to another host. */
  getMigrationConfig: () => ({ host: '', broadcastChannel: '', broadcastEndpoint: '' }),

  getPriceFieldsFormatter: (call, { world }) => ({ data: operatorOf(world, call).priceFields }),

  createDeviceWithDeviceId: () => {},

  getCountries: (call, { world }) => operatorOf(world, call).global.countryList ?? [],

  getCurrencies: (_, { world }) => world.currencies,
} satisfies Partial<Answers>;
