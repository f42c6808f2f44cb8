/*
 * Declares the calls behind the map, the location details, EVSE lookup and reservations. Each
 * entry joins a path template, a runtime shape and, where needed, the names that belong in the
 * query, so callers deal in typed arguments and records. The favourite calls are references to
 * entries of `profile`, not second declarations. `profile` therefore has to be built before this
 * module runs, which holds as long as profile.ts doesn't import this file back.
 */
import type { EvseId, LocationId } from '../records/forms';
import type {
  ActiveReservation,
  ActiveReservationAnswer,
  EvseLookupResult,
  LocationsAnswer,
  LocationsRequest,
  MapFilterValues,
  MapFiltersConfiguration,
  Pin,
  PinImages,
  ReservationQueueInfo,
  RoamingQrPrefix,
} from '../records/locations';
import { list, optional, or, possiblyEmpty, record, textId } from '../shapes/Shape';
import * as shapes from '../shapes/shapes';
import { endpoint, type NoMembers, type OfCountry } from './endpoint';
import { profile } from './profile';

/**
 * The part of `getPins`' argument that isn't a filter or a country. Every member may be left out.
 * An interface is gone at run time, so a member added here must also be named in the `query` list
 * of `getPins`.
 */
interface MapArea {
  minLatitude?: number;
  maxLatitude?: number;
  minLongitude?: number;
  maxLongitude?: number;
  limit?: number;
  withCurrentTypes?: boolean;
  includeAvailability?: boolean;
}

/**
 * Shared by `getPins` and `getPinById`, so that both accept the same filters. `operatorCountry`
 * and `openOnly` aren't in it: each call adds them itself. `as const` keeps the literal names
 * where a plain array would widen to `string[]`.
 */
const filters = ['current_type', 'plug_type', 'min_power', 'free_only', 'cable_only', 'networks'] as const;

/**
 * `id` means different things here: a location's in `getLocationById`, an EVSE's in
 * `getLocationWithEVSEById`. Both still go through `shapes.locations`, as does `createLocations`.
 */
export const locations = {
  getPins: endpoint<MapArea & MapFilterValues & OfCountry, { pins: Pin[] }>('GET /app/pins', shapes.pins, {
    query: [
      'minLatitude',
      'maxLatitude',
      'minLongitude',
      'maxLongitude',
      'limit',
      'withCurrentTypes',
      'includeAvailability',
      ...filters,
      'operatorCountry',
      'openOnly',
    ],
    argument: 'optional',
  }),
  getPinById: endpoint<{ id: LocationId } & MapFilterValues & OfCountry, { pins: Pin[] }>(
    'GET /app/pins/{id}',
    shapes.pins,
    {
      query: [...filters, 'operatorCountry', 'openOnly'],
    },
  ),
  createPinImages: endpoint<{ pixelDensity?: number; payload: { pinImages: Record<string, number> } }, PinImages>(
    'POST /app/pins/images',
    possiblyEmpty(record()),
    { query: ['pixelDensity'], argument: 'optional' },
  ),
  createLocations: endpoint<OfCountry & { payload: LocationsRequest }, LocationsAnswer>(
    'POST /app/locations',
    shapes.locations,
    {
      query: ['operatorCountry'],
      argument: 'optional',
    },
  ),
  getLocationById: endpoint<{ id: LocationId } & OfCountry, LocationsAnswer>(
    'GET /app/locations/{id}',
    shapes.locations,
    {
      query: ['operatorCountry'],
    },
  ),
  getLocationRoamingQrPrefixes: endpoint<NoMembers, RoamingQrPrefix[]>(
    'GET /app/locations/roaming-qr-prefixes',
    list(record({ strip_prefix: or(textId, ''), append_prefix: optional(textId) })),
  ),
  getLocationWithEVSEById: endpoint<{ id: EvseId } & OfCountry, EvseLookupResult>(
    'GET /app/locations/with-evse/{id}',
    shapes.locations,
    {
      query: ['operatorCountry'],
    },
  ),
  /** `id`: the identifier as it was typed or scanned. */
  getLocationWithEVSEIdentifierById: endpoint<{ id: string } & OfCountry, EvseLookupResult>(
    'GET /app/locations/with-evse-identifier/{id}',
    shapes.locations,
    { query: ['operatorCountry'] },
  ),
  getFilters: endpoint<NoMembers, MapFiltersConfiguration>('GET /app/filters', possiblyEmpty(record())),
  getProfileFavorite: profile.getProfileFavorite,
  getProfileFavorites: profile.getProfileFavorites,
  createProfileFavoriteWithLocationId: profile.createProfileFavoriteWithLocationId,
  deleteProfileFavorite: profile.deleteProfileFavorite,
};

/**
 * `getProfileFavorites` is the same entry that `locations` offers, so EVSE favourites also arrive
 * under the answer's `locations` member.
 */
export const evses = {
  getProfileFavorites: profile.getProfileFavorites,
  createProfileFavoriteEvseWithEvseId: profile.createProfileFavoriteEvseWithEvseId,
  deleteProfileFavoriteEvse: profile.deleteProfileFavoriteEvse,
};

/**
 * Creating and cancelling use `withReservation` bare and are typed to answer a reservation; asking
 * for the active one wraps it in `possiblyEmpty`. Creation names the EVSE in the payload,
 * cancelling names the reservation by its number in the path. Creation is marked `isOnce`, because
 * a repeat could ask for a second reservation.
 */
export const reservations = {
  getActiveReservation: endpoint<NoMembers, ActiveReservationAnswer>(
    'GET /app/active-reservation',
    possiblyEmpty(shapes.withReservation),
  ),
  /** `restriction`: why the user can't reserve the EVSE now; empty when they can. */
  getReservationRestrictionByEvseId: endpoint<{ evseId: EvseId }, { restriction: string }>(
    'GET /app/reservations/restriction/{evseId}',
    record(),
  ),
  createReservation: endpoint<{ payload: { evseId: EvseId } }, { reservation: ActiveReservation }>(
    'POST /app/reservations',
    shapes.withReservation,
    { isOnce: true },
  ),
  deleteReservation: endpoint<{ reservation_id: number }, { reservation: ActiveReservation }>(
    'DELETE /app/reservations/{reservation_id}',
    shapes.withReservation,
  ),
  getReservationQueueByEvseId: endpoint<{ evseId: EvseId }, ReservationQueueInfo>(
    'GET /app/reservations/queue/{evseId}',
    record(),
  ),
};
