import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import { act } from '@testing-library/react-native';

import { shownTree } from '@/app/routes/navigateTo';
import type { OngoingSessionGroup } from '@/backend_client';
import { SessionEndpoints } from '@/features/active_session/data/SessionEndpoints';
import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { renderInApp } from '../../../test/renderInApp';
import { AppNavigationContainer } from '../AppNavigationContainer';
import { ActiveSessionStackComponent } from './ActiveSessionStackComponent';

jest.mock('../stack_builder/AppScreen', () => ({ AppScreen: () => null }));
jest.useFakeTimers();

const Tabs = createBottomTabNavigator<ParamListBase>();

test('the tab shows a single session at once, and a list as soon as there are several', () => {
  const { store } = renderInApp(
    <AppNavigationContainer ref={shownTree}>
      <Tabs.Navigator>
        <Tabs.Screen name="ActiveSessionStack" component={ActiveSessionStackComponent} />
      </Tabs.Navigator>
    </AppNavigationContainer>,
  );
  const charge = (count: number) => {
    const value = Array.from({ length: count }, () => ({ sessions: [{}] }) as OngoingSessionGroup);
    const entry = { endpointName: 'getOngoingSessions', arg: undefined, value } as const;
    act(() => {
      store.dispatch(SessionEndpoints.util.upsertQueryEntries([entry]));
      store.dispatch(setIsAuthenticated(true));
    });
    return shownTree.getCurrentRoute()?.name;
  };
  expect([1, 2, 1].map(charge)).toEqual(['ActiveSession', 'OngoingSessions', 'ActiveSession']);
});
