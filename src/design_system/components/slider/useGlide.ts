import { useEffect } from 'react';
import { useSharedValue, withTiming, type SharedValue } from 'react-native-reanimated';

/** Follows a number at once while `isSliding`, and glides to it otherwise. */
export const useGlide = (target: number, isSliding: boolean): SharedValue<number> => {
  const position = useSharedValue(target);
  useEffect(() => {
    position.set(isSliding ? target : withTiming(target, { duration: 150 }));
  }, [target, isSliding, position]);
  return position;
};
