import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { createElement, useEffect } from 'react';

import { ErrorBoundary } from '@/app/error_boundary/ErrorBoundary';
import { ErrorBoundaryLevel } from '@/app/error_boundary/ErrorBoundaryLevel';
import type { Leaf } from '@/app/routes/RouteParameters';
import { useLater } from '@/platform/later_code/useLater';

import { screens } from '../screens';
import { loadedScreen, loadScreen } from './loadScreen';
import { ScreenFallback } from './ScreenFallback';
import { ScreenOnItsWay } from './ScreenOnItsWay';

interface Props {
  route: RouteProp<ParamListBase>;
}

const LoadedScreen = ({ name, route }: Props & { name: Leaf }) => {
  const screen = useLater(() => loadScreen(name), loadedScreen(name));
  const isShown = screen !== undefined;
  useEffect(() => {
    // A screen whose code can't be loaded now is loaded when it opens.
    if (isShown) void Promise.allSettled((screens[name].next ?? []).map(loadScreen));
  }, [isShown, name]);
  return screen ? createElement(screen, route.params) : <ScreenOnItsWay name={name} />;
};

/** Draws any screen of the app: loads its code when it first opens, and keeps its errors from other screens. */
export const AppScreen = ({ route }: Props) => {
  const name = route.name as Leaf;
  return (
    <ErrorBoundary name={name} level={ErrorBoundaryLevel.Screen} fallback={ScreenFallback}>
      <LoadedScreen name={name} route={route} />
    </ErrorBoundary>
  );
};
