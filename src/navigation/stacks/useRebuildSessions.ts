import {
  type NavigationProp,
  type ParamListBase,
  type TabNavigationState,
  useNavigation,
} from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import type { HasRunningSessionStatus } from '@/features/active_session/data/ongoing/getHasRunningSessionStatus';

import { mustRebuildSessions } from './mustRebuildSessions';

type Tabs = TabNavigationState<ParamListBase>;

const BEGINNINGS: readonly (string | undefined)[] = ['OngoingSessions', 'ActiveSession'];

/**
 * Lets the tab of the sessions begin with the screen that suits their number, once the user is back from the bank's page
 * or whatever else they have opened there. All other tabs stay as they are: the user may be at the bank's page there, or
 * setting up a charger's Wi-Fi.
 */
export const useRebuildSessions = (status: HasRunningSessionStatus): void => {
  const navigation = useNavigation<NavigationProp<ParamListBase, string, undefined, Tabs>>();
  const seen = useRef(status);
  const isDue = useRef(false);
  useEffect(() => {
    const rebuild = () => {
      const tabs = navigation.getState();
      const open = tabs.routes[tabs.index]?.state?.routes ?? [];
      const first = open[0]?.name;
      isDue.current ||= mustRebuildSessions(seen.current, status, first);
      seen.current = status;
      const isAway = BEGINNINGS.includes(first) && !BEGINNINGS.includes(open.at(-1)?.name);
      if (!isDue.current || isAway) return;
      isDue.current = false;
      const routes = tabs.routes.map(({ name, key, params, state }) =>
        name === 'ActiveSessionStack' ? { name, params } : { name, key, params, state },
      );
      navigation.dispatch({ type: 'RESET', payload: { index: tabs.index, routes } });
    };
    rebuild();
    return navigation.addListener('state', rebuild);
  }, [navigation, status]);
};
