import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';

import { openURL } from './openURL';

/** Android brings such a link back even to the app that sends its user away: the browser has to be named. */
export const openInBrowser = async (address: string): Promise<void> => {
  const { preferredBrowserPackage: browserPackage } = await getCustomTabsSupportingBrowsersAsync();
  if (browserPackage) await openBrowserAsync(address, { browserPackage });
  else await openURL(address);
};
