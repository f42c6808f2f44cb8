// The app as a phone starts it: every port and every library's JavaScript is the real one, only native modules are faked.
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
// The first of that name is Expo's own "App entry not found".
const App = register.mock.calls.findLast(([name]) => name === 'main')?.[1]();
if (!App) throw new Error('No app was registered');

beforeAll(async () => {
  render(<App />);
  await press('Germany');
  await type('E-mail', 'anna@charge.demo');
  // The demo has no client there.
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
