import { NavigationContext } from '@react-navigation/core';
import { useContext, useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Takes Android's back button while the component is there and no other screen covers its screen. */
export const useBackButton = (onBack: () => void, isTaken = true): void => {
  const screen = useContext(NavigationContext);
  const press = useEffectEvent(() => {
    if (screen && !screen.isFocused()) return false;
    onBack();
    return true;
  });
  useEffect(() => {
    if (!isTaken) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => press());
    return () => subscription.remove();
  }, [isTaken]);
};
