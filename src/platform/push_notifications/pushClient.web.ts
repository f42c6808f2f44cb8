import type { PushClient } from './types';

/** Browsers get no push messages: there is no permission, no subscription and no event. */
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
