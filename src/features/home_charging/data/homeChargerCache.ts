import { createNextState } from '@reduxjs/toolkit';

import { PersonalChargingApiTag } from '@/app/cache/tags';
import { type Asked, tell } from '@/app/cache/tell';
import type { AppThunk } from '@/app/state/AppDispatch';
import type {
  ChargerId,
  ChargingSession,
  PersonalChargePoint,
  PersonalChargePointEvse,
  PersonalChargePointShare,
} from '@/backend_client';

import { type HomeCharger, isOwnHomeSession, isYetToStop } from './homeChargerRules';
import { PersonalChargingReads } from './PersonalChargingReads';
import { withTakenAway } from './withTakenAway';

// These functions put answers and events into the chargers that the app has read.

const { endpoints, util } = PersonalChargingReads;

type Shares = PersonalChargePointShare[];

/** `asked` holds the turn of the request when an answer tells the change; events have none. */
export const changeHomeChargers = (change: (chargers: HomeCharger[]) => HomeCharger[] | void, asked?: Asked) =>
  tell(endpoints.getPersonalChargePoints, undefined, (chargers) => createNextState(chargers, change), asked);

const changeShares =
  (chargerId: ChargerId, change: (shares: Shares) => Shares): AppThunk =>
  (dispatch, getState) => {
    const { getPersonalChargePointByChargePointIdShares: read } = endpoints;
    dispatch(tell(read, chargerId, change));
    if (read.select(chargerId)(getState()).isError)
      dispatch(util.invalidateTags([PersonalChargingApiTag.GetPersonalChargePointByChargePointIdShares]));
  };

/** Replaces the row with the same id; false if there is none. */
const replace = <Row extends { id: number }>(rows: Row[], row: Row): boolean => {
  const place = rows.findIndex(({ id }) => id === row.id);
  if (place >= 0) rows[place] = row;
  return place >= 0;
};

/** Every charger has an EVSE, so news with an empty list of them keep the known ones. */
const withKnownEvses = <News extends Partial<PersonalChargePoint>>(news: News, chargers: PersonalChargePoint[]): News =>
  news.evses?.length === 0 ? { ...news, evses: chargers.find(({ id }) => id === news.id)?.evses ?? [] } : news;

/** Each given member replaces the old one as a whole. */
export const upsertGetPersonalChargePoints = (id: ChargerId, changes: Partial<PersonalChargePoint>, asked?: Asked) =>
  changeHomeChargers((chargers) => {
    const charger = chargers.find((each) => each.id === id);
    if (charger) Object.assign(charger, withKnownEvses(changes, chargers));
  }, asked);

export const addOrUpdateGetPersonalChargePoints = (charger: PersonalChargePoint | undefined) =>
  changeHomeChargers((chargers) => {
    if (charger && !replace(chargers, withKnownEvses(charger, chargers))) chargers.push(charger);
  });

export const replaceHomeCharger = (charger: PersonalChargePoint) =>
  changeHomeChargers((chargers) => {
    const isTakenAway = chargers.find(({ id }) => id === charger.id)?.isTakenAway;
    replace<HomeCharger>(chargers, { ...withKnownEvses(charger, chargers), ...(isTakenAway && { isTakenAway }) });
  });

/** A charger at which the user's car still charges stays until that session is over. */
export const removeHomeCharger = (id: ChargerId) =>
  changeHomeChargers((chargers) =>
    withTakenAway(
      chargers,
      chargers.filter((charger) => charger.id !== id),
    ),
  );

/** Whether an EVSE's news show that this session is over: somebody else charges there, or the cable is out. */
const isOutdated = (session: ChargingSession, { status }: PersonalChargePointEvse): boolean =>
  status === 'occupied'
    ? session.status === 'finished' || isOwnHomeSession(session)
    : status === 'ready' && isYetToStop(session);

/** Keeps the known session if the news don't name one. */
export const replaceHomeEvse = (evse: PersonalChargePointEvse) =>
  changeHomeChargers((chargers) => {
    const evses = chargers.map((charger) => charger.evses).find((each) => each.some(({ id }) => id === evse.id));
    const known = evses?.find(({ id }) => id === evse.id)?.session;
    const session = evse.session ?? (known && isOutdated(known, evse) ? undefined : known);
    if (evses) replace(evses, { ...evse, session });
  });

const withShare = (shares: Shares, share: PersonalChargePointShare): Shares =>
  shares.map((each) => (each.id === share.id ? share : each));

export const addOrUpdateHomeChargerShare = (chargerId: ChargerId, share: PersonalChargePointShare) =>
  changeShares(chargerId, (shares) =>
    shares.some(({ id }) => id === share.id) ? withShare(shares, share) : [...shares, share],
  );

export const replaceHomeChargerShare = (chargerId: ChargerId, share: PersonalChargePointShare) =>
  changeShares(chargerId, (shares) => withShare(shares, share));

export const removeHomeChargerShare = (chargerId: ChargerId, shareId: PersonalChargePointShare['id']) =>
  changeShares(chargerId, (shares) => shares.filter(({ id }) => id !== shareId));

export const withdrawFirmwareOffer = (chargerId: ChargerId) =>
  tell(endpoints.getPersonalChargerFirmwareCheck, chargerId, () => false);
