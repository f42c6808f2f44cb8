import { FRESH } from '@/app/cache/FRESH';
import type { AppThunk } from '@/app/state/AppDispatch';
import { endGuestStay } from '@/features/active_session/data/ongoing/guestStay';
import { AuthEndpoints } from '@/features/auth/data/AuthEndpoints';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { InvoiceEndpoints } from '@/features/profile/data/InvoiceEndpoints';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';

/** Reads the storage: a sign-in has its token long before the store says "signed in". */
const holdsAccountToken = (): boolean =>
  Boolean(AuthenticationService.getAuthToken()) && !AuthenticationService.getIsAdHoc();

/**
 * Makes the user a new guest, and reads what the guest's steps need. An earlier guest, who may have a session to pay,
 * stays until then, and also if anything fails. A user who got tired of waiting and signed in keeps their own token.
 */
export const loginAsAdHoc = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const requests = [
    () => dispatch(InvoiceEndpoints.endpoints.getInvoiceDetails.initiate(undefined, FRESH)),
    () => dispatch(AuthEndpoints.endpoints.adHocLogin.initiate()),
    () => dispatch(ProfileEndpoints.endpoints.getProfile.initiate(undefined, FRESH)),
    () => dispatch(ProfileEndpoints.endpoints.getProfileFields.initiate(undefined, FRESH)),
    // The new token has dropped the earlier guest's answers, and with them the invoice form if that was read.
    () => dispatch(InvoiceEndpoints.endpoints.getInvoiceDetails.initiate(undefined, { subscribe: false })),
  ];
  for (const request of requests) {
    const { error } = await request();
    if (!error && !holdsAccountToken()) continue;
    void dispatch(endGuestStay());
    return false;
  }
  return true;
};
