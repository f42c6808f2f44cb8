import { CommonActions, createNavigationContainerRef } from '@react-navigation/core';

import { routeTo, type ScreenWithHome } from './homes';
import { leftDrawer } from './LeftDrawerContext';
import type { AppRoutes } from './RouteParameters';

/** The tree of screens that is shown now: the signed-in or guest user's, or that of the sign-in. */
export const shownTree = createNavigationContainerRef<AppRoutes>();

type Arguments<Parameters> = undefined extends Parameters ? [parameters?: Parameters] : [parameters: Parameters];

/**
 * Opens a screen from anywhere, also from outside of all screens. It comes up in its own part of the app, with that
 * part's first screen below it, and the menu makes way for it.
 */
export const navigateTo = <Name extends keyof AppRoutes>(
  name: Name extends ScreenWithHome ? Name : 'This screen has no home yet: name it in src/app/routes/homes.ts',
  ...[parameters]: Arguments<AppRoutes[Name]>
): void => open(routeTo(name), name, parameters);

/** Like `navigateTo`, for a screen that several stacks hold: opens it in another stack than its home. */
export const navigateIn = <Name extends keyof AppRoutes>(
  stack: ScreenWithHome,
  name: Name,
  ...[parameters]: Arguments<AppRoutes[Name]>
): void => open([...routeTo(stack), name], name, parameters);

/** What opens the last route of `path`, each of which holds the next, with the first screen of its stack below. */
export const wayInto = ([name, ...inner]: readonly [string, ...string[]], parameters: object | undefined) => ({
  name,
  params: inner.reduceRight<object | undefined>(
    // `pop` goes back to a screen that is open already, in place of a second one.
    (params, screen) => ({ screen, params, initial: false, pop: true }),
    parameters,
  ),
});

const open = (inMainArea: readonly [string, ...string[]], name: string, parameters: object | undefined): void => {
  if (!shownTree.isReady()) return;
  leftDrawer.current?.closeDrawer();
  const [root = name] = shownTree.getRootState()?.routeNames ?? [];
  const way = wayInto(root === 'HomeDrawer' ? inMainArea : [root, name], parameters);
  shownTree.dispatch(CommonActions.navigate(way.name, way.params, { pop: true }));
};
