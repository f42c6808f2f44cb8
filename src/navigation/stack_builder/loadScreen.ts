import type { ComponentType } from 'react';

import type { Leaf } from '@/app/routes/RouteParameters';

import { screens } from '../screens';

export type AnyScreen = ComponentType<object>;

const loaded = new Map<Leaf, AnyScreen>();

/** The screen's component if its code has been read. */
export const loadedScreen = (name: Leaf): AnyScreen | undefined => loaded.get(name);

export const loadScreen = async (name: Leaf): Promise<AnyScreen> => {
  // The stack hands each screen the parameters of its own route.
  const screen = (await screens[name].load()).default as AnyScreen;
  loaded.set(name, screen);
  return screen;
};
