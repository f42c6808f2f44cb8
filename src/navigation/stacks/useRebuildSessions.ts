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

/**
 * Lets the tab of the sessions begin with the screen that suits their number. All other tabs stay as they are: the user
 * may be at the bank's page there, or setting up a charger's Wi-Fi.
 */
export const useRebuildSessions = (status: HasRunningSessionStatus): void => {
  const navigation = useNavigation<NavigationProp<ParamListBase, string, undefined, Tabs>>();
  const seen = useRef(status);
  useEffect(() => {
    const tabs = navigation.getState();
    const [first] = tabs.routes[tabs.index]?.state?.routes ?? [];
    const isDue = mustRebuildSessions(seen.current, status, first?.name);
    seen.current = status;
    if (!isDue) return;
    const routes = tabs.routes.map(({ name, key, params, state }) =>
      name === 'ActiveSessionStack' ? { name, params } : { name, key, params, state },
    );
    navigation.dispatch({ type: 'RESET', payload: { index: tabs.index, routes } });
  }, [navigation, status]);
};
