import { createNextState } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';

import { userStay } from '@/app/state/userStay';
import type { SDK } from '@/backend_client';
import { nextTurn } from '@/features/active_session/data/ongoing/weighNews';

import { type HomeCharger, hasOwnRunningSession } from './homeChargerRules';

export type ChargersChange = (chargers: HomeCharger[]) => HomeCharger[] | void;

interface News {
  /** An answer is as old as its request; an event counts from its arrival. */
  turn: number;
  change: ChargersChange;
}

/** More than are heard while a request is under way. */
const REMEMBERED = 100;

let heard: News[] = [];
userStay.atEachEnd(() => {
  heard = [];
});

/** What has been heard since this turn, told to an older list. */
const bringUpToDate = (chargers: HomeCharger[], turn: number): HomeCharger[] =>
  heard.filter((news) => news.turn > turn).reduce((list, { change }) => createNextState(list, change), chargers);

/** The list with a change in its place among all others: answers and events overtake each other. */
export const withNews = (chargers: HomeCharger[], change: ChargersChange, turn = nextTurn()): HomeCharger[] => {
  heard = [...heard, { turn, change }].sort((one, other) => one.turn - other.turn).slice(-REMEMBERED);
  return bringUpToDate(createNextState(chargers, change), turn);
};

/** A charger that was taken away stays for as long as the reader's own car charges there: else nobody could stop it. */
export const withTakenAway = (known: HomeCharger[], listed: HomeCharger[]): HomeCharger[] => {
  const mark = (charger: HomeCharger): HomeCharger => ({ ...charger, isTakenAway: true });
  const wasTakenAway = ({ id }: HomeCharger) => known.some((each) => each.id === id && each.isTakenAway);
  const left = known.filter((charger) => !listed.some(({ id }) => id === charger.id));
  return copyWithStructuralSharing(known, [
    ...listed.map((charger) => (wasTakenAway(charger) && hasOwnRunningSession(charger) ? mark(charger) : charger)),
    ...left.filter(hasOwnRunningSession).map(mark),
  ]) as HomeCharger[];
};

/** The list of the backend as a change of the one that is known. */
export const readHomeChargers = async (sdk: SDK): Promise<News & { listed: HomeCharger[] }> => {
  const turn = nextTurn();
  const listed = await sdk.personal().getPersonalChargePoints({});
  return { listed, turn, change: (known) => withTakenAway(known, listed) };
};
