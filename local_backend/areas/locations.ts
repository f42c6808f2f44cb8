/*
 * Answers the map's questions: which pins lie in an area, what a place and its tariffs look like,
 * and what an EVSE code stands for. Pins are small summaries made by pinOf from a place and its
 * EVSEs, while full answers come from detailsOf, which adds the tariffs as they are at the local
 * time. Public places and home chargers are kept apart in the world, so a code is tried on the
 * first and then on the second. Nothing here changes the world.
 */
import { array, boolean, mixed, number, object } from 'yup';
import {
  CurrentElectricityType,
  type ConnectorTypeEnum,
  type ElectricityTypeEnum,
  type EvseDetails,
  type EvseLookupResult,
  type LocationsAnswer,
  type Pin,
} from '@/backend_client';
import type { Backend } from '../Backend';
import { forAnyone, type Answers } from '../http/Answers';
import type { Call } from '../http/Call';
import { HERE } from '../http/HERE';
import { read } from '../http/read';
import { localTime } from '../rules/localTime';
import { mayGuestsStart } from '../rules/payers';
import { passesFilters } from '../rules/passesFilters';
import { tariffAt } from '../rules/pricePeriods';
import { evsesOf, findCharger, findEvse } from '../world/find';
import { operatorIn, operatorOf } from '../world/operatorOf';
import type { Place } from '../world/Place';

const filters = object({
  current_type: mixed<ElectricityTypeEnum>(),
  plug_type: array(mixed<ConnectorTypeEnum>().required()),
  min_power: number(),
  free_only: boolean(),
  cable_only: boolean(),
  networks: boolean(),
  openOnly: boolean(),
});

/**
 * Every bound has a default, so a query without them covers the whole globe and yields at most
 * 1000 pins.
 */
const area = filters.shape({
  minLatitude: number().default(-90),
  maxLatitude: number().default(90),
  minLongitude: number().default(-180),
  maxLongitude: number().default(180),
  limit: number().integer().min(1).default(1000),
  withCurrentTypes: boolean(),
  includeAvailability: boolean(),
});

/**
 * AC is the fallback: a place with no EVSEs, or with none marked ac or dc, counts as AC.
 */
const currentTypes = (evses: EvseDetails[]): CurrentElectricityType => {
  const has = (type: ElectricityTypeEnum) => evses.some(({ currentType }) => currentType === type);
  if (has('ac') && has('dc')) return CurrentElectricityType.ACDC;
  return has('dc') ? CurrentElectricityType.DC : CurrentElectricityType.AC;
};

/** How many EVSEs are available, in use and unknown: "3,1,0". */
const availability = (evses: EvseDetails[]): string => {
  const available = evses.filter(({ isAvailable }) => isAvailable).length;
  // An EVSE with both flags is counted once.
  const unknown = evses.filter((evse) => evse.isTemporarilyUnavailable || evse.isLongTermUnavailable).length;
  // The middle number is what remains. Four EVSEs with three available and none unknown give 4 - 3
  // - 0 = 1, so "3,1,0". For this to add up, an available EVSE must have neither of the
  // unavailable flags.
  return [available, evses.length - available - unknown, unknown].join(',');
};

/**
 * Both options count as true when they are left out, so getPinById gets a full pin by passing an
 * empty object. getPins has to pass false explicitly.
 */
const pinOf = (place: Place, { withCurrentTypes = true, includeAvailability = true }): Pin => {
  const evses = evsesOf(place);
  return {
    id: place.details.id,
    geo: place.details.location,
    ...(place.pinImageId === null ? {} : { pin_image_id: place.pinImageId }),
    ...(withCurrentTypes ? { currentTypes: currentTypes(evses) } : {}),
    ...(includeAvailability ? { av: availability(evses) } : {}),
  };
};

/** The answer holds all tariffs that a screen of these places may look up, also those of home chargers there. */
const detailsOf = ({ world, clock }: Backend, places: Place[]): LocationsAnswer => {
  // This list may hold duplicates and nulls. It only serves to select from world.tariffs, so each
  // tariff still appears once in the answer.
  const ids = places.flatMap(evsesOf).map(({ tariffId }) => tariffId);
  for (const { record } of world.chargers.values()) {
    const isThere = places.some(({ details }) => details.id === record.location_id);
    if (isThere) ids.push(...record.evses.map(({ tariff }) => tariff?.id ?? null));
  }
  return {
    locations: places.map(({ details }) => details),
    tariffs: [...world.tariffs.values()]
      .filter(({ id }) => ids.includes(id))
      .map((tariff) => {
        // Each tariff is priced at the local time of its own operator's country, so one answer can
        // mix time zones.
        const { timeZone, payments } = operatorIn(world, tariff.operatorCountry);
        return { ...tariffAt(tariff, localTime(clock.now(), timeZone)), isAdHoc: mayGuestsStart(tariff, payments) };
      }),
  };
};

const lookUp = (backend: Backend, { path, user }: Call): EvseLookupResult => {
  const { world } = backend;
  const code = path['id'] ?? '';
  // A public EVSE wins over a home charger with the same code. A code that fits neither gives
  // empty lists, not a refusal.
  const evse = findEvse(world, code);
  if (evse) return { ...detailsOf(backend, [evse.place]), evseIdentifier: evse.evse.identifier };
  const charger = findCharger(world, code);
  const nothing = { locations: [], tariffs: [] };
  if (!charger) return nothing;
  const { id, name, evses } = charger.record;
  // A caller without a user gets 'other', just like a signed-in user who does not own the charger.
  const status = user && charger.ownerId === user.profile.id ? 'own' : 'other';
  // A home charger's place is not given: the lists stay empty and only its identifier, id and name
  // are told.
  return { ...nothing, evseIdentifier: evses[0]?.identifier, personalChargePoint: { status, asset: { id, name } } };
};

export const locationsArea = {
  getPins: (call, { world, clock }) => {
    const asked = read(area, call.query);
    const { country, timeZone } = operatorOf(world, call);
    const now = localTime(clock.now(), timeZone);
    const isSeen = ({ details }: Place) => {
      // The location is text with the latitude first: "52.1,4.3" becomes 52.1 and 4.3. Both edges
      // of the area count as inside. The minimum must not exceed the maximum, or no place fits.
      const [latitude = 0, longitude = 0] = details.location.split(',').map(Number);
      return (
        latitude >= asked.minLatitude &&
        latitude <= asked.maxLatitude &&
        longitude >= asked.minLongitude &&
        longitude <= asked.maxLongitude
      );
    };
    // Only places in the country of the caller's operator are shown, even if the area reaches over
    // the border.
    const seen = [...world.places.values()].filter(
      (place) => place.country === country && isSeen(place) && passesFilters(place.details, asked, now),
    );
    const { withCurrentTypes = false, includeAvailability = false } = asked;
    // The limit is applied after the filters, so it counts matching places. Those that come first
    // in the world's map are kept.
    return { pins: seen.slice(0, asked.limit).map((place) => pinOf(place, { withCurrentTypes, includeAvailability })) };
  },

  getPinById: (call, { world, clock }) => {
    const place = world.places.get(Number(call.path['id']));
    if (!place) return { pins: [] };
    // Opening hours depend on the place, so the time zone comes from its country here and not from
    // the caller's operator.
    const now = localTime(clock.now(), operatorIn(world, place.country).timeZone);
    // The filters hold for a single pin too: a place that they exclude gives an empty list, as an
    // unknown id does.
    return {
      pins: passesFilters(place.details, read(filters, call.query), now) ? [pinOf(place, {})] : [],
    };
  },

  createPinImages: ({ body }) => {
    const { pinImages } = read(object({ pinImages: mixed<Record<string, number>>().default({}) }), body);
    // Only the keys matter, and each answer stands under the key exactly as it was sent. The
    // number in the address is normalised, so "07" leads to pin-7.png.
    return Object.fromEntries(
      Object.keys(pinImages).map((id) => [id, { url: `${HERE}/images/pin-${Number(id)}.png` }]),
    );
  },

  createLocations: ({ body }, backend) => {
    const { locations } = read(object({ locations: mixed<Record<string, ''>>().default({}) }), body);
    // Ids without a place drop out, because flatMap turns the empty list into nothing.
    return detailsOf(
      backend,
      Object.keys(locations).flatMap((id) => backend.world.places.get(Number(id)) ?? []),
    );
  },
  getLocationById: ({ path }, backend) => {
    const place = backend.world.places.get(Number(path['id']));
    return detailsOf(backend, place ? [place] : []);
  },

  getLocationWithEVSEById: forAnyone((call, backend) => lookUp(backend, call)),
  getLocationWithEVSEIdentifierById: forAnyone((call, backend) => lookUp(backend, call)),
  getLocationRoamingQrPrefixes: (call, { world }) => operatorOf(world, call).roamingQrPrefixes,
  getFilters: (call, { world }) => operatorOf(world, call).mapFilters,
} satisfies Partial<Answers>;
