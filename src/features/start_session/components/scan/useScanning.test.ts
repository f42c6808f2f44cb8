import { navigateTo } from '@/app/routes/navigateTo';
import {
  selectIsAuthenticationSkipped,
  setIsAuthenticationSkipped,
} from '@/features/auth/data/state/authenticationSlice';

import { eventually } from '../../../../../test/eventually';
import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { useScanning } from './useScanning';

jest.mock('@/app/cache/pause', () => ({ pause: () => Promise.resolve() }));
jest.mock('@/app/routes/navigateTo', () => ({
  navigateTo: jest.fn(),
  shownTree: { getRootState: () => ({ routes: [] }) },
}));
jest.mock('@/app/routes/useAppNavigation', () => ({ useAppNavigation: () => ({ isFocused: () => true }) }));
jest.mock('@/shared/screen_container/useFocusCallbacks', () => ({ useFocusCallbacks: () => {} }));
jest.mock('@/shared/web_pages/useEmbeddedWebApp', () => ({
  useEmbeddedWebApp: () => ({ shouldTrigger: () => false }),
}));
jest.mock('@/platform/crash_reports/crashReporter', () => ({ crashReporter: { report: jest.fn() } }));
jest.mock('@/platform/haptics/triggerFeedback', () => ({ triggerFeedback: jest.fn() }));
jest.mock('@/platform/haptics/vibrate', () => ({ vibrate: jest.fn() }));

const LOOKUP = { verb: 'GET', path: '/app/locations/with-evse-identifier/{id}' };

let app: TestApp;
let scanner: Awaited<ReturnType<typeof openScanner>>;

const openScanner = () => runHook(app, () => useScanning('StartChargingSession'));

beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  jest.mocked(navigateTo).mockReset();
  scanner = await openScanner();
  // From here on the hook changes by itself, with the backend's answers.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
});
afterEach(() => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  scanner.unmount();
});
afterAll(() => app.close());

test('a link takes the place of a lookup that is under way', async () => {
  const typed = await app.control.hold(LOOKUP);
  const entered = scanner.current.enter('400101');
  await typed.reached();
  await scanner.current.follow('400102');
  await typed.letGo();
  await entered;

  expect(jest.mocked(navigateTo).mock.calls).toEqual([
    ['PublicCharging'],
    ['StartChargingSession', { locationId: 1001, evseId: 20_002 }],
  ]);
});

test.each([
  ['their charger', () => scanner.current.enter('610604')],
  [
    'an invitation to it',
    () => scanner.current.handleCodeScanned('https://charge.demo/public/share-code/home-601-k7x2?timestamp=1'),
  ],
])('a guest at somebody’s home who scans %s is led to the sign-in', async (_, scan) => {
  app.store.dispatch(setIsAuthenticationSkipped(true));
  await scan();
  expect(selectIsAuthenticationSkipped(app.store.getState())).toBe(false);
  expect(jest.mocked(navigateTo).mock.calls).toEqual([['PublicCharging']]);
});

test.each([
  ['an id that nobody knows', 'nowhere', () => undefined, { enteredId: 'nowhere' }],
  ['a backend in trouble', '400101', () => app.control.intervene({ ...LOOKUP, status: 503, times: 3 }), 'failed'],
  [
    'a screen that can’t be opened',
    '400101',
    () =>
      jest.mocked(navigateTo).mockImplementation(() => {
        throw new Error('No such screen');
      }),
    'failed',
  ],
])('%s is told', async (_, id, prepare, failure) => {
  await prepare();
  await scanner.current.enter(id);
  await eventually(() => expect(scanner.current.failure).toEqual(failure));
});
