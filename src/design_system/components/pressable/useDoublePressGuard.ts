import { useEffect, useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

/** ms, in which a layer slides to where the finger may be. */
const DOUBLE_PRESS = 300;

// In a browser this value works only in a ready style.
const { deaf } = StyleSheet.create({ deaf: { pointerEvents: 'box-only' } });

/** For a layer that opens: a second press on what opened it would answer it unread, or close it again. */
export const useDoublePressGuard = (): ViewStyle | undefined => {
  const [takesPresses, setTakesPresses] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setTakesPresses(true), DOUBLE_PRESS);
    return () => clearTimeout(timer);
  }, []);
  return takesPresses ? undefined : deaf;
};
