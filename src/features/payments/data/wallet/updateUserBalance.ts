import { api } from '@/app/cache/api';
import { PaymentApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { Amount, Currency } from '@/backend_client';
import { changeProfile } from '@/features/profile/data/ProfileEndpoints';

/** Takes over a balance that the backend has announced. */
export const updateUserBalance =
  ({ balance, currency }: { balance: Amount; currency: Pick<Currency, 'id'> }): AppThunk =>
  (dispatch) => {
    dispatch(changeProfile({ balances: [{ amount: balance, currencyId: currency.id }] }));
    dispatch(api.util.invalidateTags([PaymentApiTag.GetBalanceHistory]));
  };
