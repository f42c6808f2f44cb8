import type {
  ConnectorTypeEnum,
  CurrentElectricityType,
  EVSEStatusEnum,
  ElectricityTypeEnum,
  EvseConnectorStatusEnum,
  QrCodePrefixRoamingEnum,
  ReservationStatus,
} from '../enumerations';
import type { Address, ChargerId, DateTime, EvseId, Html, LocationId, TariffId, TimeOfDay } from './forms';
import type { Tariff } from './tariffs';

export interface Pin {
  id: LocationId;
  geo: string; // "52.5163,13.3777": latitude, longitude
  av?: string; // "3,1,0": EVSEs available, in use, unknown; only with `includeAvailability`
  currentTypes?: CurrentElectricityType; // only with `withCurrentTypes`
  pin_image_id?: number | null; // own picture of this pin
}

export type PinImages = Record<string, { url?: Address }>; // key: pin image id

/** What the user filters by. Only members that filter are there; each goes out under its own name. */
export interface MapFilterValues {
  plug_type?: ConnectorTypeEnum[];
  current_type?: ElectricityTypeEnum; // missing: both
  min_power?: number; // whole kW, from 1
  free_only?: true;
  cable_only?: true;
  networks?: false; // false hides roaming networks
  openOnly?: true;
}

/** Which filters the operator offers. */
export interface MapFiltersConfiguration {
  enabled_filters: {
    connector_type: boolean;
    networks: boolean;
    openOnly: boolean;
    current_type: boolean;
    cable_only: boolean;
    free_only: boolean;
    power: boolean;
  };
  config_values: { max_power?: number }; // kW, top of the slider; 350 when missing
}

export interface LocationsRequest {
  locations: Record<string, ''>; // key: location id as text
}

export interface LocationsAnswer {
  locations: LocationDetails[];
  tariffs: Tariff[]; // all that the EVSEs name
}

export interface LocationDetails {
  id: LocationId;
  name: string;
  description?: string | null; // second line: the address
  location: string; // "52.5163,13.3777"
  zones: LocationZone[];
  what3words_address?: string | null;
  detailed_description?: Html | null; // above the opening hours
  additional_description?: Html | null; // below the EVSEs
  /** Shown in the order sent; [] = closed that day; missing or {} = no section. */
  workingHours?: Partial<
    Record<
      'monday' | 'tuesday' | 'wednesday' | 'thursday' | 'friday' | 'saturday' | 'sunday',
      { start: TimeOfDay; end: TimeOfDay }[]
    >
  >;
  images?: Address[] | null;
  location_image?: Address | null; // picture in the pin's callout
  detailsCacheTimestamp?: DateTime; // set by the app, never sent
  lastLocationChangedSocketTimestamp?: DateTime; // set by the app, never sent
}

export interface LocationZone {
  title?: string | null;
  description?: string | null;
  evses: EvseDetails[];
}

export interface EvseDetails {
  id: EvseId;
  identifier: string; // printed on the charger; a session's `evseId` equals it exactly
  emi3Identifier?: string | null; // "DE*ABC*E400123"
  label?: string | null; // short name: "Left"
  status?: EVSEStatusEnum; // missing reads as "out of order"
  isAvailable: boolean; // can take a new session
  isTemporarilyUnavailable: boolean;
  isLongTermUnavailable: boolean;
  reservationId: number | null; // reservation held on it now
  canReserve: boolean;
  tariffId: TariffId | null; // null: free
  operatorId: number | null; // compared with the profile's `operatorId`
  managedByOperator: boolean; // false: the app shows `operatedBy` in place of the start controls
  operatedBy: string | null; // must be null, not missing, on own EVSEs: cards can be read only there
  roamingEvseId: string | null; // the same
  corporateBillingAsDefaultPaymentMethod: number | null; // id of a `PaymentMethod`
  currentType: ElectricityTypeEnum;
  maxPower: number; // W
  connectors: EvseConnector[];
  hasSmartCharging: boolean; // with price type "optimised": off-peak start offered
  dlmEnabled: boolean; // with "optimised dynamic pricing": optimised start offered
  midMeterCertificationEndYear?: number | null;
  startedAt?: DateTime | null; // start of the session now on it
  socPercent?: number | null; // battery of the car now on it, %
}

export interface EvseConnector {
  name: string;
  status: EvseConnectorStatusEnum;
  icon?: ConnectorTypeEnum;
}

/** Answer to a typed or scanned charger code. */
export interface EvseLookupResult {
  locations: LocationDetails[]; // exactly one when found, [] when not
  tariffs: Tariff[];
  evseIdentifier?: string; // `identifier` of the EVSE that was meant
  personalChargePoint?: { status: 'own' | 'other'; asset: { id: ChargerId; name: string } }; // only for a home charger
}

export interface RoamingQrPrefix {
  type: QrCodePrefixRoamingEnum;
  strip_prefix: string;
  append_prefix?: string;
}

export interface ActiveReservation {
  id: number;
  evseId: EvseId;
  evseIdentifier: string; // finds the location
  status: ReservationStatus; // only "active" and "queued" count as held
  reservedAt?: DateTime; // missing while queued
  periodMinutes?: number;
}

/** At most one of the two is there; {} = nothing held. The app lays `queued` over `reservation`. */
export interface ActiveReservationAnswer {
  reservation?: ActiveReservation;
  queued?: ActiveReservation;
}

export interface ReservationQueueInfo {
  reservationsCount: number;
  userReservationIndex: number | null; // reservations before the user's; 0 = next; null = the user is not in it
}
