import NetInfo from '@react-native-community/netinfo';
import { Platform } from 'react-native';

/**
 * iOS itself knows only of the network, so there `server` is asked, and any answer counts. To be called once, before
 * anyone listens: it ends all listening.
 */
export const probeReachabilityAt = (server: string): void => {
  if (Platform.OS === 'ios') NetInfo.configure({ reachabilityUrl: server, reachabilityTest: async () => true });
};
