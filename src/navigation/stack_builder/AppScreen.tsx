import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { createElement, Suspense, use } from 'react';

import { ErrorBoundary } from '@/app/error_boundary/ErrorBoundary';
import { ErrorBoundaryLevel } from '@/app/error_boundary/ErrorBoundaryLevel';
import type { ScreenName } from '@/app/routes/ScreenName';

import { loadScreen, type AnyScreen } from './loadScreen';
import { PlaceholderScreen } from './PlaceholderScreen';
import { ScreenOnItsWay } from './ScreenOnItsWay';

interface Props {
  route: RouteProp<ParamListBase>;
}

const LoadedScreen = ({ screen, route }: Props & { screen: Promise<AnyScreen> }) =>
  createElement(use(screen), { route });

/** Any screen of the app: brings its code when it first opens, and fails alone. */
export const AppScreen = ({ route }: Props) => {
  const name = route.name as ScreenName;
  const screen = loadScreen(name);
  if (!screen) return <PlaceholderScreen name={name} />;
  return (
    <ErrorBoundary name={name} level={ErrorBoundaryLevel.Screen}>
      <Suspense fallback={<ScreenOnItsWay name={name} />}>
        <LoadedScreen screen={screen} route={route} />
      </Suspense>
    </ErrorBoundary>
  );
};
