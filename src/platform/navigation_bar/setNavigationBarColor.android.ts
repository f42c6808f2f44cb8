import { NavigationBar } from 'expo-navigation-bar';
import { setBackgroundColorAsync } from 'expo-system-ui';

/** The app's background shines through the bar; `isLight` chooses buttons that stand out from it. */
export const setNavigationBarColor = (color: string, isLight: boolean): void => {
  NavigationBar.setStyle(isLight ? 'dark' : 'light');
  void setBackgroundColorAsync(color);
};
