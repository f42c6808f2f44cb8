import type { AppThunk } from '@/app/state/AppDispatch';
import { type KnownUser, selectKnownUser } from '@/features/profile/data/selectKnownUser';

import { dueReads, type Occasion } from './firstReads';
import { selectSituation } from './selectSituation';

/** Asks the backend, all at once, for what is due when someone comes in; fails with the first read that does. */
export const readForUser =
  (occasion: Occasion): AppThunk<Promise<KnownUser>> =>
  async (dispatch, getState) => {
    const user = { ...selectSituation(getState()), isSignedIn: true, isGuest: false, isCountryMissing: false };
    await Promise.all(dueReads(occasion, user).map(({ question }) => dispatch(question.askAgain()).unwrap()));
    return selectKnownUser(getState());
  };
