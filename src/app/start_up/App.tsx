import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { loadingConfiguration } from '@/app/brand/brandConfiguration';
import { ErrorBoundary } from '@/app/error_boundary/ErrorBoundary';
import { textsReady } from '@/app/localisation/texts';
import { store } from '@/app/store/store';
import { ToastContainer } from '@/design_system/components/toast/ToastContainer';
import { DesignSystemProvider } from '@/design_system/theme/DesignSystemProvider';
import { useFontsReady } from '@/design_system/fonts/useFontsReady';
import { setColourScheme } from '@/platform/colour_scheme/setColourScheme';
import { crashReporter } from '@/platform/crash_reports/crashReporter';
import { hideSplashScreen } from '@/platform/splash_screen/splashScreen';
import { useThemeFactory } from '@/shared/theme/useThemeFactory';

import { BootstrapScreen } from './BootstrapScreen';
import { startUp } from './startUp';
import { useConnectionListener } from './useConnectionListener';
import { useGlobalAppState } from './useGlobalAppState';

const start = async (): Promise<'done' | 'failed'> => {
  try {
    await startUp(store.dispatch);
    return 'done';
  } catch (thrown) {
    const report = new Error(thrown instanceof Error ? thrown.message : String(thrown));
    report.name = 'AppInitialization';
    crashReporter.report(report);
    return 'failed';
  }
};

const BrandTheme = ({ children }: { children: ReactNode }) => {
  const { theme } = useThemeFactory();
  const scheme = theme.theme === 'LIGHT' ? 'light' : 'dark';
  useEffect(() => setColourScheme(scheme), [scheme]);
  return (
    <DesignSystemProvider theme={theme} GradientComponent={LinearGradient}>
      {children}
    </DesignSystemProvider>
  );
};

const Nothing = () => null;

export const App = () => {
  const [outcome, setOutcome] = useState<'done' | 'failed'>();
  const [hasTexts, setHasTexts] = useState(false);
  const hasFonts = useFontsReady();
  const isInitialised = outcome !== undefined && hasTexts && hasFonts;

  useGlobalAppState();
  useConnectionListener();
  useEffect(() => void start().then(setOutcome), []);
  useEffect(() => void textsReady.then(() => setHasTexts(true)), []);
  useEffect(() => {
    if (isInitialised) hideSplashScreen();
  }, [isInitialised]);

  return (
    <ErrorBoundary name="App" fallback={Nothing}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <Provider store={store}>
          <BrandTheme>
            {isInitialised && (
              <BootstrapScreen
                loadingScreenConfig={loadingConfiguration}
                startAgain={outcome === 'failed' ? async () => setOutcome(await start()) : undefined}
              />
            )}
            <ToastContainer />
          </BrandTheme>
        </Provider>
      </SafeAreaProvider>
    </ErrorBoundary>
  );
};
