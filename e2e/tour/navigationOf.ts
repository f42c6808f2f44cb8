import type { JSHandle, Page } from '@playwright/test';
import type { NavigationContainerRef, NavigationState, ParamListBase } from '@react-navigation/core';
import { expect } from './expect';

export type Navigation = JSHandle<NavigationContainerRef<ParamListBase>>;

interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  memoizedProps?: { value?: Partial<NavigationContainerRef<ParamListBase>> } | null;
}

/** The page's tree of screens, once there is one. The app gives no access to it, so it is found among React's nodes. */
export const navigationOf = async (page: Page): Promise<Navigation> =>
  (await page.waitForFunction(() => {
    const root = Object.entries(document.getElementById('root') ?? {}).find(([key]) => key.startsWith('__reactCont'));
    const open = [(root?.[1] as { stateNode: { current: Fiber } } | undefined)?.stateNode.current];
    while (open.length > 0) {
      const fiber = open.pop();
      const value = fiber?.memoizedProps?.value;
      if (value?.resetRoot && value.isReady?.()) return value;
      if (fiber) open.push(fiber.sibling ?? undefined, fiber.child ?? undefined);
    }
    return undefined;
  })) as Navigation;

/** The state of the stack or tab set to which these routes lead, once it is drawn. */
export const holderAt = async (navigation: Navigation, path: string[]): Promise<NavigationState> => {
  const read = async () =>
    path.reduce<NavigationState | undefined>(
      (state, holder) => state?.routes.find(({ name }) => name === holder)?.state as NavigationState | undefined,
      await navigation.evaluate((tree) => tree.getRootState()),
    );
  await expect
    .poll(async () => (await read())?.routeNames, { message: path.join(' > '), intervals: [50] })
    .toBeDefined();
  return (await read()) as NavigationState;
};

/** Opens a screen in the stack at `path`, right above the stack's first screen. */
export const openIn = async (navigation: Navigation, path: string[], name: string, params?: object): Promise<void> => {
  const { key: target } = await holderAt(navigation, path);
  // Done in one step: else the first screen would come into view between two others, and read its data again.
  await navigation.evaluate(
    (tree, actions) => actions.forEach((action) => tree.dispatch(action)),
    [
      { type: 'POP_TO_TOP', target },
      { type: 'NAVIGATE', payload: { name, params }, target },
    ],
  );
};
