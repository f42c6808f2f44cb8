import type {
  ConnectorTypeEnum,
  EvseDetails,
  EVSEStatusEnum,
  LocationDetails,
  LocationZone,
  Tariff,
} from '@/backend_client';
import { HERE } from '../http/HERE';
import type { Place } from '../world/Place';
import { berlin } from './berlin';
import { bristol } from './bristol';
import type { Site, SiteKind } from './Site';
import { USUAL_TARIFF } from './tariffs';

type Charger = { connectors: ConnectorTypeEnum[]; kw: number; label?: string };

const KERB: Charger[] = [
  { connectors: ['type2'], kw: 22, label: 'Left' },
  { connectors: ['type2'], kw: 22, label: 'Right' },
];
const FAST: Charger = { connectors: ['ccs2', 'chademo'], kw: 50 };

const CHARGERS: Record<SiteKind, Charger[]> = {
  street: KERB,
  partner: KERB,
  foreign: KERB,
  'car park': [
    { connectors: ['type2'], kw: 11 },
    { connectors: ['type2'], kw: 11 },
    { connectors: ['type2', 'schuko'], kw: 11 },
    { connectors: ['type2'], kw: 22 },
  ],
  retail: [FAST, { connectors: ['type2'], kw: 22 }, { connectors: ['type2'], kw: 22 }],
  hub: [
    { connectors: ['ccs2'], kw: 300, label: '1' },
    { connectors: ['ccs2'], kw: 300, label: '2' },
    { connectors: ['ccs2'], kw: 150, label: '3' },
    { connectors: ['ccs2'], kw: 150, label: '4' },
    { ...FAST, label: '5' },
  ],
};

const CONNECTOR_NAMES: Partial<Record<ConnectorTypeEnum, string>> = {
  type2: 'Type 2',
  ccs2: 'CCS 2',
  chademo: 'CHAdeMO',
  schuko: 'Schuko',
};

const OPENING_HOURS: Partial<Record<SiteKind, { weekday: [string, string]; sunday?: [string, string] }>> = {
  'car park': { weekday: ['06:00', '23:30'], sunday: ['08:00', '22:00'] },
  retail: { weekday: ['07:00', '21:00'] },
};

/** How many of a hundred chargers are in each state. */
const STATES: [share: number, status: EVSEStatusEnum][] = [
  [64, 'available'],
  [18, 'charging'],
  [5, 'suspendedEV'],
  [3, 'finishing'],
  [2, 'preparing'],
  [4, 'faulted'],
  [3, 'unavailable'],
  [1, 'out of order'],
];

/** A number up to 100 that looks random, but is the same at each start. */
const percent = (seed: number): number => ((seed * 2_654_435_761) % 4_294_967_296) / 42_949_672.96;

const stateOf = (seed: number): EVSEStatusEnum => {
  let rest = percent(seed);
  return STATES.find(([share]) => (rest -= share) < 0)?.[1] ?? 'available';
};

const openingHours = (kind: SiteKind): LocationDetails['workingHours'] => {
  const hours = OPENING_HOURS[kind];
  if (!hours) return undefined;
  const asRange = ([start, end]: [string, string]) => [{ start, end }];
  const weekday = asRange(hours.weekday);
  return {
    monday: weekday,
    tuesday: weekday,
    wednesday: weekday,
    thursday: weekday,
    friday: weekday,
    saturday: weekday,
    sunday: hours.sunday ? asRange(hours.sunday) : [],
  };
};

interface Region {
  country: 'DE' | 'GB';
  sites: Site[];
  firstLocationId: number;
  firstEvseId: number;
  /** The number on the site's first charger. */
  firstNumber: number;
}

const REGIONS: Region[] = [
  { country: 'DE', sites: berlin, firstLocationId: 1001, firstEvseId: 20_001, firstNumber: 400_101 },
  { country: 'GB', sites: bristol, firstLocationId: 5001, firstEvseId: 50_001, firstNumber: 700_101 },
];

/** Ids of the operators whose chargers stand on the map. */
export const OWN_OPERATOR = 1;
export const PARTNER_OPERATOR = 7;

/** All its chargers are in use. */
const BUSY_SITE = 'Friedrichstraße Station';

/** The company's payment method for the second British EVSE, for users who have it. */
const COURIERS_ACCOUNT = 274;

const createPlaces = (region: Region, tariffs: Tariff[], now: number): Place[] => {
  const { country } = region;
  let evseCount = 0;

  const createEvse = (kind: SiteKind, charger: Charger, isBusy: boolean, tariff?: Tariff): EvseDetails => {
    const index = evseCount++;
    const number = String(region.firstNumber + index);
    const emi3Identifier = `${country}*CHD*E${number}`;
    const isDirect = charger.kw >= 50;
    const isForeign = kind === 'partner' || kind === 'foreign';
    // The first site always has free chargers, so that a demonstration doesn't begin with a search.
    const usual = index < 5 ? 'available' : isForeign && percent(index) > 70 ? 'occupied' : stateOf(index);
    const status = isBusy ? 'charging' : usual;
    const isInUse = status === 'charging' || status === 'suspendedEV';
    return {
      id: region.firstEvseId + index,
      identifier: isForeign ? emi3Identifier : number,
      emi3Identifier,
      label: charger.label ?? null,
      status,
      isAvailable: status === 'available',
      isTemporarilyUnavailable: status === 'faulted' || status === 'unavailable',
      isLongTermUnavailable: status === 'out of order',
      reservationId: null,
      canReserve: !isForeign,
      tariffId: tariff?.id ?? USUAL_TARIFF[country][isDirect ? 'dc' : 'ac'],
      operatorId: isForeign ? PARTNER_OPERATOR : OWN_OPERATOR,
      managedByOperator: kind !== 'foreign',
      operatedBy: isForeign ? 'City Parking Network' : null,
      roamingEvseId: isForeign ? emi3Identifier : null,
      corporateBillingAsDefaultPaymentMethod: country === 'GB' && index === 1 ? COURIERS_ACCOUNT : null,
      currentType: isDirect ? 'dc' : 'ac',
      maxPower: charger.kw * 1000,
      connectors: charger.connectors.map((icon) => ({ name: CONNECTOR_NAMES[icon] ?? icon, status: 'active', icon })),
      hasSmartCharging: tariff?.priceType === 'optimised',
      dlmEnabled: tariff?.priceType === 'optimised dynamic pricing',
      midMeterCertificationEndYear: country === 'DE' && !isForeign ? 2031 : null,
      startedAt: isInUse ? new Date(now - (5 + percent(index + 7)) * 60_000).toISOString() : null,
      socPercent: isInUse && isDirect ? Math.round(20 + percent(index + 11) * 0.7) : null,
    };
  };

  const createZones = (kind: SiteKind, isBusy: boolean, tariff?: Tariff): LocationZone[] => {
    const evses = CHARGERS[kind].map((charger) => createEvse(kind, charger, isBusy, tariff));
    if (kind !== 'car park') return [{ title: null, description: null, evses }];
    return [
      { title: 'Level 1', description: 'Next to the lifts', evses: evses.slice(0, 2) },
      { title: 'Level 2', description: 'Bays 210 to 214', evses: evses.slice(2) },
    ];
  };

  return region.sites.map(([name, address, latitude, longitude, kind, priceType], index) => ({
    country,
    pinImageId: kind === 'hub' ? 1 : null,
    details: {
      id: region.firstLocationId + index,
      name,
      description: address,
      location: `${latitude},${longitude}`,
      zones: createZones(
        kind,
        name === BUSY_SITE,
        tariffs.find((tariff) => tariff.priceType === priceType),
      ),
      detailed_description:
        kind === 'hub' ? '<p>Covered bays, lit at night. Step-free access from the street.</p>' : null,
      additional_description: kind === 'car park' ? '<p>Parking itself is paid at the exit.</p>' : null,
      what3words_address: kind === 'hub' ? 'bright.cable.harbour' : null,
      workingHours: openingHours(kind),
      images: kind === 'hub' || kind === 'car park' ? [`${HERE}/images/${kind.replace(' ', '-')}.jpg`] : [],
      location_image: kind === 'hub' || kind === 'car park' ? `${HERE}/images/${kind.replace(' ', '-')}.jpg` : null,
    },
  }));
};

export const places = (tariffs: Tariff[], now: number): Place[] =>
  REGIONS.flatMap((region) => createPlaces(region, tariffs, now));
