import type { Currencies, OperatorSetup } from '@/backend_client';
import type { Clock } from '../Clock';
import { Mailbox } from '../world/Mailbox';
import { Passes } from '../world/Passes';
import { Tokens } from '../world/Tokens';
import type { World } from '../world/World';
import { DEMO_PASSWORD, drivers } from './drivers';
import { homeChargers } from './homeChargers';
import { places } from './locations';
import { operators } from './operators';
import { pastSessions } from './pastSessions';
import { tariffs } from './tariffs';

/** Lower ids belong to the seeds, which have the same ones at each start. */
const FIRST_FREE_ID = 900_001;

const currencies: Currencies = {
  1: {
    id: 1,
    code: 'EUR',
    sign: '€',
    formatter: '%.2f €',
    unitPriceFormatter: '%.3f €',
    minorUnitDecimal: 2,
    minorUnitPrecision: 0,
    minorUnitSign: 'ct',
  },
  3: { id: 3, code: 'BGN', sign: 'лв.', formatter: '%.2f лв.', unitPriceFormatter: '%.3f лв.', minorUnitDecimal: 2 },
  2: { id: 2, code: 'GBP', sign: '£', formatter: '£%.2f', unitPriceFormatter: '£%.3f', minorUnitDecimal: 2 },
};

const byId = <Thing extends { id: number }>(things: Thing[]): Map<number, Thing> =>
  new Map(things.map((thing) => [thing.id, thing]));

/** The demo operator as it stands at every start. */
export const createWorld = (clock: Clock, print: (line: string) => void): World => {
  const now = clock.now();
  const countries = operators();
  const [home] = countries;
  if (!home) throw new Error('The operator has no country.');
  const setup: OperatorSetup = {
    isEnabled: true,
    defaultCountry: home.country,
    countries: countries.map(({ country, countryName }) => ({ code: country, name: countryName })),
  };
  const allTariffs = tariffs(now);
  const known = {
    currencies,
    places: new Map(places(allTariffs, now).map((place) => [place.details.id, place])),
    tariffs: byId(allTariffs),
    chargers: byId(homeChargers()),
  };
  let id = FIRST_FREE_ID;
  return {
    ...known,
    setup,
    operators: new Map(countries.map((operator) => [operator.country, operator])),
    users: new Map(drivers(now).map((driver) => [driver.profile.id, driver])),
    tokens: new Tokens(clock.now),
    passes: new Passes(clock.now),
    mailbox: new Mailbox(print),
    loginLinks: new Map(),
    sessions: new Map(pastSessions(known, home, now).map((session) => [session.record.id, session])),
    reservations: [],
    transactions: new Map(),
    books: [],
    methodIntents: new Map(),
    files: new Map(),
    nearby: {
      isOn: true,
      hasChargers: true,
      networks: [
        { ssid: 'Home', rssi: -48 },
        { ssid: 'Next door', rssi: -74 },
        { ssid: 'Home', rssi: -66 },
      ],
      wifiPassword: DEMO_PASSWORD,
      failing: null,
      delayMs: 300,
      connected: [],
    },
    drivers: { plugIn: true, startsEarlyAt: 20_004, isCarPaused: false, card: 'new' },
    held: { statuses: [], steps: [] },
    nextId: () => id++,
  };
};
