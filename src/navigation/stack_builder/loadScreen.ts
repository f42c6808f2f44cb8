import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { ComponentType } from 'react';

import type { ScreenName } from '@/app/routes/ScreenName';

import { screens } from '../screens';

export type AnyScreen = ComponentType<{ route: RouteProp<ParamListBase> }>;

const loading = new Map<ScreenName, Promise<AnyScreen>>();

/** The screen's component, its code read once; a failed read is tried again when the screen opens again. */
export const loadScreen = (name: ScreenName): Promise<AnyScreen> | undefined => {
  const load = screens[name]?.load;
  if (!load) return undefined;
  const known = loading.get(name);
  if (known) return known;
  // The stack hands each screen the parameters of its own route.
  const screen = load() as Promise<AnyScreen>;
  loading.set(name, screen);
  screen.catch(() => loading.delete(name));
  return screen;
};
