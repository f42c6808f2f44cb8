import { linkHandler } from './linkHandler';

export const NOT_SUPPORTED = 'URL not supported';

/** Opens an address outside the app: a page in the browser, a number in the phone's dialler. */
export const openURL = async (address: string): Promise<void> => {
  if (!(await linkHandler.canOpen(address))) throw new Error(NOT_SUPPORTED);
  await linkHandler.open(address);
};
