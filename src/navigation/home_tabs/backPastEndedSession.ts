import {
  type NavigationAction,
  type ParamListBase,
  type Router,
  TabActions,
  type TabNavigationState,
} from '@react-navigation/core';

import type { ScreenName } from '@/app/routes/ScreenName';

type TabRouter<Action extends NavigationAction> = Router<TabNavigationState<ParamListBase>, Action>;

const shownTab = ({ routes, index = 0 }: { routes: readonly { name: string }[]; index?: number }) =>
  routes[index]?.name;

/**
 * Back leads to the tab that the app opened with. Where that was the tab of a session that is over, it is hidden and
 * empty: then back leads to the tab that the app would open with now.
 */
export const backPastEndedSession = <Action extends NavigationAction>(
  router: TabRouter<Action>,
  firstTabNow: () => ScreenName,
): Partial<TabRouter<Action>> => ({
  getStateForAction: (state, action, options) => {
    const next = router.getStateForAction(state, action, options);
    if (action.type !== 'GO_BACK' || !next || shownTab(next) !== 'ActiveSessionStack') return next;
    const first = firstTabNow();
    // The navigator's types don't say which actions its router takes.
    const jump = TabActions.jumpTo(first) as NavigationAction as Action;
    return shownTab(state) === first ? null : router.getStateForAction(state, jump, options);
  },
});
