import type { AppThunk } from '@/app/state/AppDispatch';
import type { OperatorSetup } from '@/backend_client';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { resetOperatorCountry, skipOperatorSetup } from './operatorCountryActions';
import { hasChoiceOfCountry } from './operatorStatus';
import { selectHasSkippedSetup, selectOperatorCountry } from './state/operatorSetupSlice';
import { OperatorStorage } from './state/OperatorStorage';

/** A length of 0 means "unknown", as before the first start or after a sign-out: that is no change. */
const hasCountryListChanged = ({ countries }: OperatorSetup, previousLength: number): boolean =>
  previousLength !== 0 && previousLength !== countries.length;

/** Brings the stored choice in line with what the operator offers now. */
export const adjustOperatorCountry =
  (setup: OperatorSetup): AppThunk =>
  (dispatch, getState) => {
    const previousLength = OperatorStorage.getOperatorCountriesListLength() ?? 0;
    OperatorStorage.setOperatorCountriesListLength(setup.countries.length);

    if (hasCountryListChanged(setup, previousLength)) {
      dispatch(resetOperatorCountry());
      return;
    }
    if (!hasChoiceOfCountry(setup)) {
      dispatch(skipOperatorSetup(setup));
      return;
    }
    const country = selectOperatorCountry(getState());
    const isOffered = !country || setup.countries.some(({ code }) => code === country);
    const isSignedIn = selectIsAuthenticated(getState());
    if (!isSignedIn && (selectHasSkippedSetup(getState()) || !isOffered)) dispatch(resetOperatorCountry());
  };
