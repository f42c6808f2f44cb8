import { NavigationBar } from 'expo-navigation-bar';
import { setBackgroundColorAsync } from 'expo-system-ui';

/** The bar lets the app's background through; its buttons must stand out from it. */
export const setNavigationBarColor = (color: string, isLight: boolean): void => {
  NavigationBar.setStyle(isLight ? 'dark' : 'light');
  void setBackgroundColorAsync(color);
};
