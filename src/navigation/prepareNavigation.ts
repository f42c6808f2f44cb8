import type { ComponentType } from 'react';

import type { ScreenName } from '@/app/routes/ScreenName';

import { RootNavigation } from './RootNavigation';
import { loadScreen } from './stack_builder/loadScreen';

const signedInScreens: readonly ScreenName[] = ['PublicCharging'];
const signInScreens: readonly ScreenName[] = ['SelectOperatorCountry', 'Login'];

/** The tree of all screens, once the code is there of those with which most users begin. */
export const prepareNavigation = async (isSignedIn: boolean): Promise<ComponentType> => {
  // One that can't be read now is read when it opens.
  await Promise.allSettled((isSignedIn ? signedInScreens : signInScreens).map(loadScreen));
  return RootNavigation;
};
