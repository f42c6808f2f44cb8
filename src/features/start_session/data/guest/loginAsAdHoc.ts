import { FRESH } from '@/app/cache/FRESH';
import type { AppThunk } from '@/app/state/AppDispatch';
import { endGuestStay } from '@/features/active_session/data/ongoing/guestStay';
import { AuthEndpoints } from '@/features/auth/data/AuthEndpoints';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { InvoiceEndpoints } from '@/features/profile/data/InvoiceEndpoints';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';

/** Asked of the storage: a sign-in holds its token well before the store calls it done. */
const holdsAccountToken = (): boolean =>
  Boolean(AuthenticationService.getAuthToken()) && !AuthenticationService.getIsAdHoc();

/**
 * Makes the user a new guest, with all that the guest's steps need. Until then the earlier guest stays, who may have a
 * session to pay; where anything fails, only such a guest does. Who got tired of waiting and signed in keeps that token.
 */
export const loginAsAdHoc = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const requests = [
    () => dispatch(InvoiceEndpoints.endpoints.getInvoiceDetails.initiate(undefined, FRESH)),
    () => dispatch(AuthEndpoints.endpoints.adHocLogin.initiate()),
    () => dispatch(ProfileEndpoints.endpoints.getProfile.initiate(undefined, FRESH)),
    () => dispatch(ProfileEndpoints.endpoints.getProfileFields.initiate(undefined, FRESH)),
    // Only where the new token has swept the form away, with the answers of the guest before.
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
