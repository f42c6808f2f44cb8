import { getMobileSDK } from '@/app/backend/mobileSdk';
import { LoginTypeEnum } from '@/backend_client';

import { GoogleAuthenticationService } from '../providers/GoogleAuthenticationService';

/** Of the outside providers only Google is left on the device as well. */
export const leaveAccount = async (provider: string | null): Promise<void> => {
  if (provider === LoginTypeEnum.Google) await new GoogleAuthenticationService().logout();
  await getMobileSDK().registration().createLogout({});
};
