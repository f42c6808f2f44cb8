import NetInfo from '@react-native-community/netinfo';
import { Platform } from 'react-native';

/**
 * iOS only knows whether there is a network, so there the app asks `server`, and any answer counts. Call it once,
 * before anyone listens: it ends all listening.
 */
export const probeReachabilityAt = (server: string): void => {
  if (Platform.OS === 'ios') NetInfo.configure({ reachabilityUrl: server, reachabilityTest: async () => true });
};
