import { buildConfiguration } from '@brand/buildConfiguration';

import { type GlobalSettings, LoginTypeEnum } from '@/backend_client';
import { isIOS } from '@/platform/device/operatingSystem';

type OfferedProvider = typeof LoginTypeEnum.Apple | typeof LoginTypeEnum.Google;

const thisBuild = { hasGoogle: Boolean(buildConfiguration.hasGoogleLoginEnabled), hasApple: isIOS };

/** The outside providers that operator and build both support, in the order of their buttons. */
export const offeredProviders = ({ auth }: Partial<GlobalSettings>, build = thisBuild): OfferedProvider[] => [
  ...(build.hasApple && auth?.thirdParty?.isAppleEnabled ? [LoginTypeEnum.Apple] : []),
  ...(build.hasGoogle && auth?.thirdParty?.isGoogleEnabled ? [LoginTypeEnum.Google] : []),
];
