import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { ComponentType } from 'react';

import type { ScreenName } from '@/app/routes/ScreenName';

import { screens } from '../screens';

export type AnyScreen = ComponentType<{ route: RouteProp<ParamListBase> }>;

const loaded = new Map<ScreenName, AnyScreen>();

/** The screen's component if its code has been read. */
export const loadedScreen = (name: ScreenName): AnyScreen | undefined => loaded.get(name);

/** For screens that the app has. */
export const loadScreen = async (name: ScreenName): Promise<AnyScreen> => {
  const load = screens[name]?.load;
  if (!load) throw new Error(`The app has no screen ${name}.`);
  // The stack hands each screen the parameters of its own route.
  const screen = (await load()) as AnyScreen;
  loaded.set(name, screen);
  return screen;
};
