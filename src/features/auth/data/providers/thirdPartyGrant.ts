import { getMobileSDK } from '@/app/backend/mobileSdk';
import { storedText } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import { type AuthToken, LoginGrantTypeEnum, type LoginTypeEnum } from '@/backend_client';

/** Exchanges what an outside provider gave for a token of the backend. */
export const thirdPartyGrant = (providerToken: string, type: LoginTypeEnum): Promise<AuthToken> =>
  getMobileSDK().loginGrantType(
    providerToken,
    LoginGrantTypeEnum.ThirdParty,
    type,
    storedText(StorageKeyEnum.OPERATOR_COUNTRY) ?? '',
  );
