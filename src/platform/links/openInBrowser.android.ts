import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';

import { NOT_SUPPORTED } from './openURL';

/**
 * Names the browser: else Android would bring a link of the brand's host back to this very app. Fails where no browser
 * can be named.
 */
export const openInBrowser = async (address: string): Promise<void> => {
  const { preferredBrowserPackage: browserPackage } = await getCustomTabsSupportingBrowsersAsync();
  if (!browserPackage) throw new Error(NOT_SUPPORTED);
  await openBrowserAsync(address, { browserPackage });
};
