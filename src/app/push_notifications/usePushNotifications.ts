import { registerListeners } from './listeners';
import { requestPermission } from './requestPermission';

const pushNotifications = { requestPermission, registerListeners } as const;

/** What screens do about push messages. Always the same functions. */
export const usePushNotifications = () => pushNotifications;
