import NetInfo from '@react-native-community/netinfo';
import { Platform } from 'react-native';

/**
 * Tells whether the internet can be reached: first as soon as that is known, then at every change. iOS itself knows
 * only of the network, so there `server` is asked, and any answer counts.
 */
export const onReachabilityChange = (server: string, listener: (isReachable: boolean) => void): (() => void) => {
  if (Platform.OS === 'ios') NetInfo.configure({ reachabilityUrl: server, reachabilityTest: async () => true });
  return NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
    listener(isConnected === true && isInternetReachable === true),
  );
};
