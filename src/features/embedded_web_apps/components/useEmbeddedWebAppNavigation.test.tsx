import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { shownTree } from '@/app/routes/navigateTo';
import type { EmbeddedWebAppNavigationType, EmbeddedWebAppTrigger } from '@/backend_client';

import { renderInApp } from '../../../../test/renderInApp';
import { setEmbeddedApp, setEmbeddedAppParams } from '../data/embeddedWebAppSlice';
import { useEmbeddedWebAppNavigation } from './useEmbeddedWebAppNavigation';

const Stack = createNativeStackNavigator();
const PLACE = { evseId: 7, locationId: 3 };

// Requests that nobody answers would be tried again and again.
jest.useFakeTimers();

const ways: [trigger: EmbeddedWebAppTrigger | undefined, type: EmbeddedWebAppNavigationType, to: string][] = [
  ['on_evse_selected', 'close', 'StartChargingSession'],
  ['on_evse_selected', 'back', 'PublicCharging'],
  ['on_evse_custom_button', 'close', 'StartChargingSession'],
  ['login', 'close', 'PublicCharging'],
  [undefined, 'close', 'PublicCharging'],
];

test.each(ways)('a user who leaves an app of "%s" by "%s" comes to %s', async (trigger, type, to) => {
  const Map = () => null;
  const Page = () => {
    const { navigate } = useEmbeddedWebAppNavigation();
    return <Text onPress={() => navigate(type)}>Leave</Text>;
  };
  const Main = () => (
    <Stack.Navigator>
      <Stack.Screen name="PublicCharging" component={Map} />
      <Stack.Screen name="StartChargingSession" component={Map} />
      <Stack.Screen name="EmbeddedWebApp" component={Page} />
    </Stack.Navigator>
  );
  const { store } = renderInApp(
    <NavigationContainer ref={shownTree}>
      <Stack.Navigator>
        <Stack.Screen name="Main" component={Main} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => {
    store.dispatch(setEmbeddedApp({ id: 1, url: 'https://apps.charge.demo', trigger }));
    store.dispatch(setEmbeddedAppParams(PLACE));
    shownTree.navigate('EmbeddedWebApp', { source: '' });
  });

  await act(async () => fireEvent.press(screen.getByText('Leave')));
  expect(shownTree.getCurrentRoute()).toMatchObject({
    name: to,
    ...(to === 'StartChargingSession' && { params: PLACE }),
  });
});
