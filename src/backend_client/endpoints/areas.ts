import { partners, rfid } from './cards';
import { certificate, certificatePCID } from './certificates';
import { content, embeddedWebApps, terms } from './content';
import { firmwareUpdates, personal, timezones } from './home_charging';
import { bleInstaller } from './installer';
import { evses, locations, reservations } from './locations';
import { cache, currencies, invoices, offline, payment, topUps, vouchers } from './money';
import { profile } from './profile';
import { sessions } from './sessions';
import { payments, settings } from './settings';
import { bootstrap, countries, devices, registration, upgrade } from './start_up';
import { subscriptions } from './subscriptions';
import { tariffs } from './tariffs';

/** Every request of the operator backend's API, by the client's accessor and method. */
export const areas = {
  bootstrap,
  upgrade,
  registration,
  devices,
  countries,
  settings,
  payments,
  subscriptions,
  certificate,
  certificatePCID,
  profile,
  payment,
  offline,
  partners,
  invoices,
  rfid,
  sessions,
  vouchers,
  locations,
  cache,
  currencies,
  embeddedWebApps,
  reservations,
  topUps,
  content,
  terms,
  evses,
  personal,
  firmwareUpdates,
  timezones,
  tariffs,
  bleInstaller,
};
