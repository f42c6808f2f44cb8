import { getMobileSDK } from '@/app/backend/mobileSdk';
import { type AuthToken, LoginGrantTypeEnum, type LoginTypeEnum } from '@/backend_client';
import { OperatorStorage } from '@/features/operator_country/data/state/OperatorStorage';

/** Exchanges what an outside provider gave for a token of the backend. */
export const thirdPartyGrant = (providerToken: string, type: LoginTypeEnum): Promise<AuthToken> =>
  getMobileSDK().loginGrantType(
    providerToken,
    LoginGrantTypeEnum.ThirdParty,
    type,
    OperatorStorage.getOperatorCountry() ?? '',
  );
