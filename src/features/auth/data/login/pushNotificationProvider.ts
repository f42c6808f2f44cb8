import type { Profile } from '@/backend_client';
import { pushUser } from '@/platform/push_notifications/pushUser';

/** From now on the operator's push messages for this user reach this device. */
export const setPushNotificationProviderFields = ({
  userId,
  email,
}: {
  userId: Profile['id'];
  email: Profile['email'];
}): void => {
  if (email) pushUser.addEmail(email);
  pushUser.logIn(String(userId));
};

export const resetPushNotificationProviderFields = (): void => pushUser.logOut();
