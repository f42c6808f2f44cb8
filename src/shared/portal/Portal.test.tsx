import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Portal } from './Portal';
import { PortalProvider } from './PortalProvider';

type Screens = Record<'Charging' | 'Summary', undefined>;

const Stack = createNativeStackNavigator<Screens>();
const tree = createNavigationContainerRef<Screens>();
const Charging = () => (
  <Portal>
    <Text>Open in Maps</Text>
  </Portal>
);
const Summary = () => null;

test('a question of one screen doesn’t lie over the next', () => {
  render(
    <PortalProvider>
      <NavigationContainer ref={tree}>
        <Stack.Navigator>
          <Stack.Screen name="Charging" component={Charging} />
          <Stack.Screen name="Summary" component={Summary} />
        </Stack.Navigator>
      </NavigationContainer>
    </PortalProvider>,
  );
  expect(screen.getByText('Open in Maps')).toBeVisible();
  act(() => tree.navigate('Summary'));
  expect(screen.queryByText('Open in Maps')).toBeNull();
});
