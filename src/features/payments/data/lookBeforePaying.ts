import { isStillSo } from '@/app/cache/isStillSo';
import { readAgain, type Tag } from '@/app/cache/readAgain';
import { PaymentApiTag } from '@/app/cache/tags';
import type { AppDispatch } from '@/app/state/AppDispatch';
import type { RootState } from '@/app/state/RootState';

import { PaymentsEndpoints } from './methods/PaymentsEndpoints';

interface Purchase {
  /** What is bought, with its price, as the cache holds it. */
  offer: (state: RootState) => unknown;
  /** By which tags that is read again, or how. */
  read: Tag[] | ((dispatch: AppDispatch) => Promise<boolean>);
  /** What is to pay, if it is a saved method. */
  paymentId?: number | string | null;
}

const selectMethods = PaymentsEndpoints.endpoints.getPaymentMethods.select();

/** Whether something still costs what its page says, and is paid by what that names. */
export const lookBeforePaying = ({ offer, read, paymentId }: Purchase) =>
  isStillSo({
    read: async (dispatch) => {
      const readOffer = Array.isArray(read) ? dispatch(readAgain(...read)) : read(dispatch);
      const answers = await Promise.all([readOffer, dispatch(readAgain(PaymentApiTag.GetPayments))]);
      return answers.every(Boolean);
    },
    // With its mark as the default: once that is gone, another one pays.
    shown: (state) => [offer(state), selectMethods(state).data?.find(({ id }) => id === paymentId)],
  });
