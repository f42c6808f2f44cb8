import { NavigationContainer } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useMemo } from 'react';
import { useColorScheme } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { fontsConfiguration, themeConfiguration } from '@/app/brand/brandConfiguration';

import { ToastContainer } from '../components/toast/ToastContainer';
import { useFontsReady } from '../fonts/useFontsReady';
import { DesignSystemProvider } from '../theme/DesignSystemProvider';
import { themeFactory } from '../theme/themeFactory';
import { DesignSystemNavigationComponent } from './DesignSystemNavigationComponent';

/** The browser's back button moves through the pages, though the address stays the same. */
const HISTORY = { prefixes: [], getPathFromState: () => '/playground', getStateFromPath: () => undefined };

/** The playground without the app around it, in the device's colour scheme. */
export const PlayGroundEntry = () => {
  const fontsReady = useFontsReady();
  const scheme = useColorScheme();
  const theme = useMemo(
    () => themeFactory({ ...themeConfiguration, theme: scheme === 'dark' ? 'DARK' : 'LIGHT' }, fontsConfiguration),
    [scheme],
  );
  if (!fontsReady) return null;

  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <DesignSystemProvider theme={theme} GradientComponent={LinearGradient}>
          <NavigationContainer linking={HISTORY} documentTitle={{ enabled: false }}>
            <DesignSystemNavigationComponent />
          </NavigationContainer>
          <ToastContainer />
        </DesignSystemProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
};
