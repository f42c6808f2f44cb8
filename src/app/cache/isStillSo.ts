import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';

import type { AppDispatch, AppThunk } from '../state/AppDispatch';
import type { RootState } from '../state/RootState';
import { userStay } from '../state/userStay';
import { rtkBackoff } from './rtkBackoff';

interface Look {
  /** Reads it again; false when that went unanswered. */
  read: (dispatch: AppDispatch) => Promise<boolean>;
  /** What the user has decided by: a price, who pays it. */
  shown: (state: RootState) => unknown;
}

/**
 * A last look before money is spent: the operator or another device may have changed what the user has decided by. After
 * "changed" the screens show it as it is now, and the user decides anew; after "unread" nobody knows; after "left"
 * nobody is there to be told.
 */
export const isStillSo =
  ({ read, shown }: Look): AppThunk<Promise<'same' | 'changed' | 'unread' | 'left'>> =>
  async (dispatch, getState) => {
    const stay = userStay.signal();
    const before = shown(getState());
    const isRead = await read(dispatch);
    if (stay.aborted) return 'left';
    if (!isRead) return 'unread';
    if (copyWithStructuralSharing(before, shown(getState())) === before) return 'same';
    // The second half of a double press would agree to what nobody has seen yet.
    await rtkBackoff()(1, 1);
    return stay.aborted ? 'left' : 'changed';
  };
