import type { AppThunk } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';

import { leftNotes, paymentNotes } from '../paymentNotes';
import type { Purchase } from './purchase';

/** Undefined as long as the app hasn't read who the user is. */
const leftName = (state: RootState, name: string): string | undefined => {
  const user = ProfileEndpoints.endpoints.getProfile.select()(state).data?.id;
  return user === undefined ? undefined : `${user}/${name}`;
};

/**
 * Payments without a known outcome, kept on the phone so that nobody pays twice. Users find theirs also after signing out
 * and in again, but never those of others. Only the processor's secret is deleted at the sign-out.
 */
export const keptPayments = {
  read:
    (name: string): AppThunk<unknown> =>
    (_, getState) => {
      const left = leftName(getState(), name);
      return paymentNotes.read(name) ?? (left && leftNotes.read(left));
    },

  keep:
    (name: string, payment: Partial<Purchase>): AppThunk =>
    (_, getState) => {
      paymentNotes.keep(name, payment);
      const left = leftName(getState(), name);
      const { secret, ...others } = payment;
      // An offered payment can't have been paid yet.
      const isUntraceable = payment.isUntraceable || (secret !== undefined && payment.stage !== 'offered');
      if (left) leftNotes.keep(left, { ...others, isUntraceable });
    },

  forget:
    (name: string): AppThunk =>
    (_, getState) => {
      paymentNotes.forget(name);
      const left = leftName(getState(), name);
      if (left) leftNotes.forget(left);
    },
};
