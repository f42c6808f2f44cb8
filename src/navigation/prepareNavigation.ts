import type { ComponentType } from 'react';

import { extendYup } from '@/app/localisation/extendYup';
import type { Leaf } from '@/app/routes/RouteParameters';
import { prepareMap } from '@/platform/map/MapView';

import { RootNavigation } from './RootNavigation';
import { loadScreen } from './stack_builder/loadScreen';

const signedInScreens: readonly Leaf[] = ['PublicCharging'];
const signInScreens: readonly Leaf[] = ['SelectOperatorCountry', 'Login'];

/** Loads the code of the screens with which most users begin, and returns the tree of all screens. */
export const prepareNavigation = async (isSignedIn: boolean): Promise<ComponentType> => {
  // Has to come before any screen's code defines the rules of a form.
  extendYup();
  if (isSignedIn) prepareMap();
  // A screen whose code can't be loaded now is loaded when it opens.
  await Promise.allSettled((isSignedIn ? signedInScreens : signInScreens).map(loadScreen));
  return RootNavigation;
};
