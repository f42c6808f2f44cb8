import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';

import { NOT_SUPPORTED } from './openURL';

/**
 * Android brings such a link back even to the app that sends its user away: the browser has to be named. Without one
 * that can be, it fails.
 */
export const openInBrowser = async (address: string): Promise<void> => {
  const { preferredBrowserPackage: browserPackage } = await getCustomTabsSupportingBrowsersAsync();
  if (!browserPackage) throw new Error(NOT_SUPPORTED);
  await openBrowserAsync(address, { browserPackage });
};
