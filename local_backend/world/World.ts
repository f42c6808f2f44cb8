import type {
  ActiveLoginLink,
  ChargerId,
  CountryCode,
  Currencies,
  EvseId,
  LocationId,
  OperatorSetup,
  SessionId,
  SessionStatusEnum,
  Tariff,
  TariffId,
} from '@/backend_client';
import type { Page } from '../http/Page';
import type { Charge } from './Charge';
import type { HomeCharger } from './HomeCharger';
import type { Mailbox } from './Mailbox';
import type { MethodIntent } from './MethodIntent';
import type { Nearby } from './Nearby';
import type { Operator } from './Operator';
import type { Passes } from './Passes';
import type { Place } from './Place';
import type { Reservation } from './Reservation';
import type { Session } from './Session';
import type { Tokens } from './Tokens';
import type { Transaction } from './Transaction';
import type { User } from './User';

/** All that the operator knows. Each record stands here once, in the form in which it is sent. */
export interface World {
  setup: OperatorSetup;
  operators: Map<CountryCode, Operator>;
  currencies: Currencies;

  users: Map<number, User>;
  tokens: Tokens;
  passes: Passes;
  mailbox: Mailbox;
  /** By the id of the device that asked for the link. */
  loginLinks: Map<string, ActiveLoginLink>;

  places: Map<LocationId, Place>;
  tariffs: Map<TariffId, Tariff>;
  /** Oldest first. */
  sessions: Map<SessionId, Session>;
  reservations: Reservation[];
  chargers: Map<ChargerId, HomeCharger>;
  transactions: Map<number, Transaction>;
  /** Oldest first. */
  books: Charge[];
  methodIntents: Map<number, MethodIntent>;
  /** Photos and exports, by the last part of their address. */
  files: Map<string, Page>;

  nearby: Nearby;

  /** Habits of the demo drivers, which a test may change. */
  drivers: {
    plugIn: boolean;
    /** At this EVSE they press Start a while before they plug in. */
    startsEarlyAt: EvseId;
    isCarPaused: boolean;
    card: 'new' | 'taken' | 'none';
  };
  /** Sessions stay in these statuses; their next steps wait here until a test lets them go on. */
  held: { statuses: SessionStatusEnum[]; steps: (() => void)[] };

  /** An id for anything that is made while the server runs. */
  nextId: () => number;
}
