import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Takes Android's back button for as long as the component is there: the screen below stays. */
export const useBackButton = (onBack: () => void, isTaken = true): void => {
  const back = useEffectEvent(onBack);
  useEffect(() => {
    if (!isTaken) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      back();
      return true;
    });
    return () => subscription.remove();
  }, [isTaken]);
};
