import NetInfo from '@react-native-community/netinfo';

/** Tells whether the internet can be reached: first as soon as that is known, then at every change. */
export const onReachabilityChange = (listener: (isReachable: boolean) => void): (() => void) =>
  NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
    listener(isConnected === true && isInternetReachable === true),
  );
