import { Linking } from 'react-native';

import type { LinkHandler } from './types';

export const linkHandler: LinkHandler = {
  // Fails where the app may not ask about the address, as for an empty one.
  canOpen: async (address) => {
    try {
      return await Linking.canOpenURL(address);
    } catch {
      return false;
    }
  },
  open: async (address) => {
    await Linking.openURL(address);
  },
};
