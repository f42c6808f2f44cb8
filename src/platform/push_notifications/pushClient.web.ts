import type { PushClient } from './types';

/** The app sends browsers no push messages, and says so: no permission, no subscription, no event. */
export const pushClient: PushClient = {
  initialize: () => console.info('Push messages reach phones only.'),
  getSubscriptionId: () => Promise.resolve(null),
  hasPermission: () => Promise.resolve(false),
  requestPermission: () => Promise.resolve(false),
  addTrigger: () => {},
  onSubscriptionChange: () => {},
  onPermissionChange: () => {},
  onTap: () => {},
};
