import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CommonActions, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { useEffect } from 'react';

import { shownTree } from '@/app/routes/navigateTo';
import type { OngoingSessionGroup } from '@/backend_client';
import { SessionEndpoints } from '@/features/active_session/data/SessionEndpoints';
import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { renderInApp } from '../../../test/renderInApp';
import { AppNavigationContainer } from '../AppNavigationContainer';
import { ActiveSessionStackComponent } from './ActiveSessionStackComponent';

jest.mock('../stack_builder/AppScreen', () => ({ AppScreen: () => null }));
jest.useFakeTimers();

const Nothing = () => null;
const Tabs = createBottomTabNavigator<ParamListBase>();

const leaveBank = jest.fn();
const BanksPage = () => {
  useEffect(() => leaveBank, []);
  return null;
};
const Payment = createNativeStackNavigator<ParamListBase>();
const PaymentStack = () => (
  <Payment.Navigator>
    <Payment.Screen name="SessionSummary" component={Nothing} />
    <Payment.Screen name="ConfirmScaWebView" component={BanksPage} />
  </Payment.Navigator>
);

const open = () => {
  const { store } = renderInApp(
    <AppNavigationContainer ref={shownTree}>
      <Tabs.Navigator>
        <Tabs.Screen name="ActiveSessionStack" component={ActiveSessionStackComponent} />
        <Tabs.Screen name="PublicChargingStack" component={PaymentStack} />
      </Tabs.Navigator>
    </AppNavigationContainer>,
  );
  return (count: number) => {
    const value = Array.from({ length: count }, () => ({ sessions: [{}] }) as OngoingSessionGroup);
    const entry = { endpointName: 'getOngoingSessions', arg: undefined, value } as const;
    act(() => {
      store.dispatch(SessionEndpoints.util.upsertQueryEntries([entry]));
      store.dispatch(setIsAuthenticated(true));
    });
    return shownTree.getCurrentRoute()?.name;
  };
};

test('the tab shows a single session at once, and a list as soon as there are several', () => {
  const charge = open();
  expect([1, 2, 1].map(charge)).toEqual(['ActiveSession', 'OngoingSessions', 'ActiveSession']);
});

test('another car’s session takes nobody off their bank’s page in another tab', () => {
  const charge = open();
  charge(1);
  act(() => shownTree.dispatch(CommonActions.navigate('PublicChargingStack')));
  act(() => shownTree.dispatch(CommonActions.navigate('ConfirmScaWebView')));
  expect([2, 1].map(charge)).toEqual(['ConfirmScaWebView', 'ConfirmScaWebView']);
  expect(leaveBank).not.toHaveBeenCalled();
  act(() => shownTree.dispatch(CommonActions.navigate('ActiveSessionStack')));
  expect([shownTree.getCurrentRoute()?.name, charge(2)]).toEqual(['ActiveSession', 'OngoingSessions']);
});

test('nor in the sessions’ own tab, which begins anew once they are back', () => {
  const charge = open();
  charge(1);
  act(() => shownTree.dispatch(CommonActions.navigate('ConfirmScaWebView')));
  expect([2, 1, 2].map(charge)).toEqual(Array(3).fill('ConfirmScaWebView'));
  act(() => shownTree.dispatch(CommonActions.goBack()));
  expect(shownTree.getCurrentRoute()?.name).toBe('OngoingSessions');
  act(() => shownTree.dispatch(CommonActions.navigate('ActiveSession')));
  act(() => shownTree.dispatch(CommonActions.navigate('ConfirmScaWebView')));
  expect(charge(1)).toBe('ConfirmScaWebView');
  act(() => shownTree.dispatch(CommonActions.goBack()));
  act(() => shownTree.dispatch(CommonActions.goBack()));
  expect(shownTree.getCurrentRoute()?.name).toBe('ActiveSession');
});

test('the tab begins anew also if another car’s session has taken the place of the chosen one meanwhile', () => {
  const charge = open();
  charge(1);
  act(() => shownTree.dispatch(CommonActions.setParams({ evseId: 7 })));
  act(() => shownTree.dispatch(CommonActions.navigate('ConfirmScaWebView')));
  expect([2, 1].map(charge)).toEqual(['ConfirmScaWebView', 'ConfirmScaWebView']);
  act(() => shownTree.dispatch(CommonActions.goBack()));
  expect(shownTree.getCurrentRoute()).toMatchObject({ name: 'ActiveSession', params: undefined });
});
