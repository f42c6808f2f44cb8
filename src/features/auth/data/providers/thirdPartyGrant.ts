import { getMobileSDK } from '@/app/backend/mobileSdk';
import { type AuthToken, LoginGrantTypeEnum, type LoginTypeEnum } from '@/backend_client';
import { OperatorStorage } from '@/features/operator_country/data/state/OperatorStorage';

/** Exchanges what an outside provider gives for a token of the backend, unless the user leaves before it does. */
export const thirdPartyGrant = (providerToken: string | Promise<string>, type: LoginTypeEnum): Promise<AuthToken> =>
  getMobileSDK().loginGrantType(
    providerToken,
    LoginGrantTypeEnum.ThirdParty,
    type,
    OperatorStorage.getOperatorCountry() ?? '',
  );
