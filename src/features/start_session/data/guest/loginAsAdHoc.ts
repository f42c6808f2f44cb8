import { FRESH } from '@/app/cache/FRESH';
import type { AppThunk } from '@/app/state/AppDispatch';
import { InvoiceEndpoints, ProfileEndpoints } from '@/features/account/data';
import { AuthenticationService, selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data';
import { AuthEndpoints } from '@/features/auth/data/AuthEndpoints';

/** Makes the user a new guest, with all that the guest's steps need. False, and no guest, where anything fails. */
export const loginAsAdHoc = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  if (selectIsAdHoc(getState())) dispatch(AuthenticationService.resetAdHocState());
  const requests = [
    () => dispatch(InvoiceEndpoints.endpoints.getInvoiceDetails.initiate(undefined, FRESH)),
    () => dispatch(AuthEndpoints.endpoints.adHocLogin.initiate()),
    () => dispatch(ProfileEndpoints.endpoints.getProfile.initiate(undefined, FRESH)),
    () => dispatch(ProfileEndpoints.endpoints.getProfileFields.initiate(undefined, FRESH)),
  ];
  for (const request of requests) {
    const { error } = await request();
    // Who got tired of waiting and signed in keeps that token.
    if (selectIsAuthenticated(getState())) return false;
    if (!error) continue;
    dispatch(AuthenticationService.resetAdHocState());
    return false;
  }
  return true;
};
