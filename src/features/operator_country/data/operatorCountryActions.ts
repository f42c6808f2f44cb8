import { getMobileSDK } from '@/app/backend/mobileSdk';
import { api } from '@/app/cache/api';
import { LocationApiTag, OperatorSetupApiTag, SettingsApiTag, TermsApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { CountryCode, OperatorSetup } from '@/backend_client';

import { setBootstrapState } from './state/bootstrapSlice';
import { setHasSkippedSetup, setOperatorCountry } from './state/operatorSetupSlice';
import { OperatorStorage } from './state/OperatorStorage';

export const resetOperatorCountry = (): AppThunk => (dispatch) => {
  OperatorStorage.clearOperatorCountry();
  dispatch(setOperatorCountry(undefined));
};

const keepHasSkipped =
  (hasSkipped: boolean): AppThunk =>
  (dispatch) => {
    OperatorStorage.setHasSkippedOperatorSetup(hasSkipped);
    dispatch(setHasSkippedSetup(hasSkipped));
  };

/** Takes the operator's default country: there is nothing to choose. */
export const skipOperatorSetup =
  ({ defaultCountry }: OperatorSetup): AppThunk =>
  (dispatch) => {
    if (!defaultCountry) return;
    OperatorStorage.setOperatorCountry(defaultCountry);
    dispatch(setOperatorCountry(defaultCountry));
    dispatch(keepHasSkipped(true));
    getMobileSDK().setOperatorCountry(defaultCountry);
  };

/** Takes over the user's choice. The start-up reads what the country needs, and reports in the `bootstrap` slice. */
export const chooseOperatorCountry =
  (country: CountryCode): AppThunk =>
  (dispatch) => {
    dispatch(keepHasSkipped(false));
    OperatorStorage.setOperatorCountry(country);
    dispatch(setBootstrapState({ isBootstrapping: true, isBootstrapped: false }));
    // Read anew even for a country that was chosen before: this also sets its payment processor and default language.
    dispatch(
      api.util.invalidateTags([SettingsApiTag.Global, SettingsApiTag.Billing].map((type) => ({ type, id: country }))),
    );
    dispatch(setOperatorCountry(country));
    getMobileSDK().setOperatorCountry(country);
    // These answers depend on the country as well, though their cache entries don't name it.
    dispatch(
      api.util.invalidateTags([
        SettingsApiTag.Localization,
        SettingsApiTag.LoginAndSignup,
        SettingsApiTag.PriceFieldsFormatter,
        SettingsApiTag.AutoCharge,
        SettingsApiTag.Brand,
        SettingsApiTag.MapSearch,
        LocationApiTag.Filters,
        LocationApiTag.QrCodeRoamingPrefix,
        TermsApiTag.Terms,
        OperatorSetupApiTag.Content,
      ]),
    );
  };

export const reselectOperatorCountry = () => setBootstrapState({ isBootstrapping: false, isBootstrapped: false });
