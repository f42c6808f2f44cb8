// The last step of the walk: Anna charges, pays and leaves.
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import NativeMap, { Marker } from 'react-native-maps';
import { WebView } from 'react-native-webview';

import { createControlClient } from '../local_backend/controlClient';
import { ANNA } from '../local_backend/seeds/drivers';
import { press, see, type, until } from './harness/user';

const backend = createControlClient(process.env.EXPO_PUBLIC_BACKEND_URL ?? '');

const byId = (testID: string) => until(() => screen.getByTestId(testID));

const signOut = async (name: string) => {
  await press(name);
  await press('Logout');
  await see('What is your email?');
};

/** Does what the system's web view does when a link on its page is pressed. */
const pressOnPage = async (words: string) => {
  const view = () => screen.UNSAFE_getByType(WebView);
  await until(view);
  // Android empties the page's storage first.
  if (Platform.OS === 'android') fireEvent(view(), 'message');
  await until(() => expect(view().props.source.uri).toBeDefined());
  const page = await (await fetch(view().props.source.uri as string)).text();
  const [, url = ''] = new RegExp(`href="([^"]+)"[^>]*>${words}`).exec(page) ?? [];
  await fetch(url);
  fireEvent(view(), 'navigationStateChange', { url, loading: false });
};

const pressPin = async (id: number) => {
  const { props } = await until(() => screen.UNSAFE_getByType(NativeMap));
  const beReady = () => fireEvent(screen.getByTestId(props.testID), 'mapReady', { nativeEvent: {} });
  beReady();
  const street = { latitude: 52.5224, longitude: 13.4105, latitudeDelta: 0.004, longitudeDelta: 0.004 };
  act(() => void props.onRegionChangeComplete(street, {}));
  // Android's map says so again each time it comes back into view.
  beReady();
  const drawing = await until(() => screen.getByTestId(`marker-pin-${id}`, { includeHiddenElements: true }));
  const marker = screen.UNSAFE_getAllByType(Marker).find((each) => each.findAll((part) => part === drawing).length > 0);
  act(() => void marker?.props.onPress());
};

test('a new driver signs up, charges, pays, finds it in the history and leaves', async () => {
  await backend.setSpeed(10);
  await press('More options');
  await signOut('Anna Bergmann');

  await type('E-mail', 'emil@charge.demo');
  await press('Continue with email');
  await type('Password', 'Charge-2026');
  await press('Sign up');
  await press('I accept the Terms of Use.');
  await press('Continue');
  await type('First Name*', 'Emil');
  await type('Last Name*', 'Berger');
  await press('Save Changes');

  await press('Add');
  await pressOnPage('Visa 4242');
  await see('Visa 4242');
  await press('Close');

  await press(/Profile verification is pending/);
  await type('Confirmation code', (await backend.messages()).at(-1)?.code ?? '');
  await see(/has been successfully verified/);
  await press('Close');

  await pressPin(1001);
  await press(/400101/);
  await until(() =>
    fireEvent.press(screen.getByRole('button', { name: 'Start Charging', disabled: false, busy: false })),
  );
  await until(() => expect(screen.getByTestId('charging-container-energy')).toHaveTextContent(/^[1-9]/));
  await press('Stop Charging');

  // The amount is final once the cable is out, which this speeds up.
  await backend.setSpeed(100);
  const cost = await byId('session-summary-container-cost');
  const [charge, ...more] = (await backend.books()).filter(
    ({ outcome, userId }) => outcome === 'paid' && userId !== ANNA,
  );
  expect(more).toEqual([]);
  const amount = new RegExp(`${charge?.amount.toFixed(2).replace('.', ',')}\\s€`);
  expect(cost).toHaveTextContent(amount);
  await press(/back/i);

  await press('More options');
  await press('Charging History');
  await see(/Karl-Liebknecht/);
  await see(amount);
  await press(/back/i);
  await signOut('Emil Berger');
});
