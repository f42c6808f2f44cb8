import { Linking } from 'react-native';

import type { LinkHandler } from './types';

export const linkHandler: LinkHandler = {
  // The system refuses to say for some addresses, such as an empty one.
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
