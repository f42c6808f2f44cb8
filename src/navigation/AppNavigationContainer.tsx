import {
  DefaultTheme,
  findFocusedRoute,
  type InitialState,
  NavigationContainer,
  type NavigationContainerRef,
  NavigationIndependentTree,
} from '@react-navigation/native';
import { type ReactNode, type Ref, useMemo, useState } from 'react';

import type { AppRoutes } from '@/app/routes/RouteParameters';
import { useTheme } from '@/design_system';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { ArrivalShield } from './ArrivalShield';
import { browserHistory } from './links/browserHistory';
import { reportDeadEnd } from './reportDeadEnd';

interface Props {
  ref?: Ref<NavigationContainerRef<AppRoutes>>;
  initialState?: InitialState;
  onStateChange?: () => void;
  children: ReactNode;
}

/** Holds one tree of screens, in the app's colours and direction. */
export const AppNavigationContainer = ({ ref, initialState, onStateChange, children }: Props) => {
  const { theme } = useTheme();
  const [shownScreen, setShownScreen] = useState<string>();
  const navigationTheme = useMemo(
    () => ({
      dark: theme.theme === 'DARK',
      fonts: DefaultTheme.fonts,
      colors: {
        primary: theme.colorPrimary,
        background: theme.colorBase,
        card: theme.color1,
        text: theme.colorTextNormal,
        border: theme.color2,
        notification: theme.colorDanger,
      },
    }),
    [theme],
  );
  return (
    <>
      <NavigationIndependentTree>
        <NavigationContainer<AppRoutes>
          ref={ref}
          theme={navigationTheme}
          direction={isRTLEnabled() ? 'rtl' : 'ltr'}
          initialState={initialState}
          onStateChange={(state) => {
            setShownScreen(state && findFocusedRoute(state)?.key);
            onStateChange?.();
          }}
          onUnhandledAction={reportDeadEnd}
          linking={browserHistory}
          documentTitle={{ enabled: false }}
        >
          {children}
        </NavigationContainer>
      </NavigationIndependentTree>
      <ArrivalShield key={shownScreen} />
    </>
  );
};
