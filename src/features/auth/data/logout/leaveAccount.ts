import { getMobileSDK } from '@/app/backend/mobileSdk';
import { LoginTypeEnum } from '@/backend_client';

import { GoogleAuthenticationService } from '../providers/GoogleAuthenticationService';

/** Tells the backend. Google has to sign the user out on the device too, other providers don't. */
export const leaveAccount = async (provider: string | null): Promise<void> => {
  if (provider === LoginTypeEnum.Google) await new GoogleAuthenticationService().logout();
  await getMobileSDK().registration().createLogout({});
};
