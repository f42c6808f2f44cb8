// Runs the app as a phone starts it: all ports and libraries are real, only the native modules are fakes.
import '@testing-library/react-native/dont-cleanup-after-each';
import { act, render, screen } from '@testing-library/react-native';
import { AppRegistry } from 'react-native';

import { shownTree } from '@/app/routes/navigateTo';

import { loadFolder } from './harness/loadFolder';
import { phone } from './harness/phone';
import { press, see, type } from './harness/user';
import { watchConsole } from './harness/watchConsole';
import { watchTimers } from './harness/watchTimers';

const takeComplaints = watchConsole();
const endTimers = watchTimers();

const register = jest.spyOn(AppRegistry, 'registerComponent');
require('../index');
// Expo registers its own "App entry not found" under the same name before.
const App = register.mock.calls.findLast(([name]) => name === 'main')?.[1]();
if (!App) throw new Error('No app was registered');

beforeAll(async () => {
  render(<App />);
  await press('Germany');
  await type('E-mail', 'anna@charge.demo');
  // The demo has no client id at Google, so there is no such button.
  expect(screen.queryByText(/Google/) ?? screen.queryByLabelText(/Google/)).toBeNull();
  await press('Continue with email');
  await type('Password', 'Charge-2026');
  await press('Login');
  await see('Find Charger');
});

// Each step begins on the first screen, as Anna.
beforeEach(async () => {
  act(() => shownTree.resetRoot({ routes: [{ name: 'HomeDrawer' }] }));
  await see('Find Charger');
});

afterEach(() => expect(takeComplaints()).toEqual([]));

afterAll(() => {
  screen.unmount();
  phone.switchOff();
  endTimers();
});

loadFolder('steps');
require('./aDriversDay');
