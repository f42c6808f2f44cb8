import type { AppThunk } from '@/app/state/AppDispatch';
import { type KnownUser, selectKnownUser } from '@/features/profile/data/selectKnownUser';

import { dueReads, type Occasion } from './firstReads';
import { selectSituation } from './selectSituation';

/** Makes all reads that are due when a user signs in or up, at once. Fails with the first read that fails. */
export const readForUser =
  (occasion: Occasion): AppThunk<Promise<KnownUser>> =>
  async (dispatch, getState) => {
    const user = { ...selectSituation(getState()), isSignedIn: true, isGuest: false, isCountryMissing: false };
    await Promise.all(dueReads(occasion, user).map(({ question }) => dispatch(question.askAgain()).unwrap()));
    return selectKnownUser(getState());
  };
