import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { renderInApp } from '../../../../../test/renderInApp';
import { ListPage } from './ListPage';

const Stack = createNativeStackNavigator();

test('cards that can’t be read again after a change stay in view; unread ones offer another try', () => {
  const refetch = jest.fn();
  const draw = (entries: { id: number }[] | undefined) =>
    renderInApp(
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="RfId">
            {() => (
              <ListPage
                entries={entries}
                read={{ isFetching: false, isError: true, refetch }}
                renderEntry={({ id }) => <Text>{`Card ${id}`}</Text>}
                notices={null}
              >
                {null}
              </ListPage>
            )}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    );
  draw([{ id: 7 }]);
  expect(screen.getByText('Card 7')).toBeOnTheScreen();
  draw(undefined);
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(refetch).toHaveBeenCalledTimes(1);
});
