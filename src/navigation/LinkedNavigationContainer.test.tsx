import { buildConfiguration } from '@brand/buildConfiguration';
import { act, screen } from '@testing-library/react-native';

import { navigateTo, shownTree } from '@/app/routes/navigateTo';
import type { GlobalSettings } from '@/backend_client';
import {
  selectIsAuthenticationSkipped,
  setIsAuthenticated,
  setIsAuthenticationSkipped,
} from '@/features/auth/data/state/authenticationSlice';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';
import { onIncomingLink } from '@/platform/incoming_links/incomingLinks';

import { renderInApp } from '../../test/renderInApp';
import { LinkedNavigationContainer } from './LinkedNavigationContainer';
import { waitingLink } from './links/waitingLink';
import { HomeDrawerNavigationComponent } from './main/HomeDrawerNavigationComponent';
import { AppStack } from './stack_builder/AppStack';
import { HeaderWithBackButton } from './stack_builder/HeaderWithBackButton';

jest.mock('./stack_builder/AppScreen', () => ({ AppScreen: () => null }));
jest.mock('@/platform/incoming_links/incomingLinks', () => ({
  readLaunchLink: () => Promise.resolve(null),
  onIncomingLink: jest.fn(() => () => undefined),
}));
const host = buildConfiguration.backendConfiguration.host.public;

// Requests that nobody answers would be tried again and again.
jest.useFakeTimers();

const renderTree = ({ isSignIn = false, launchLink = '', isAuthenticated = false } = {}) => {
  waitingLink.forget();
  if (launchLink) waitingLink.keep(launchLink);
  return renderInApp(
    <LinkedNavigationContainer isSignIn={isSignIn}>
      <AppStack
        routes={{ HomeDrawer: { navigator: HomeDrawerNavigationComponent, header: false } }}
        header={HeaderWithBackButton}
      />
    </LinkedNavigationContainer>,
    setIsAuthenticated(isAuthenticated),
  );
};

const follow = (link: string) => {
  act(() => jest.mocked(onIncomingLink).mock.lastCall?.[0](link));
  return shownTree.getCurrentRoute();
};

test('a link that reaches the running app opens its screen where that lives', () => {
  const { store } = renderTree();
  act(() => void store.dispatch(setIsAuthenticated(true)));
  act(() => navigateTo('Settings'));
  expect(follow(`https://${host}/public/cs/400101`)).toMatchObject({
    name: 'ScanQR',
    params: { qrCode: '400101' },
  });
  const summary = follow(`${host}://page/charging_session_summary/812`);
  expect(summary).toMatchObject({ name: 'SessionSummary' });
  // A link that is followed once more brings another object, be it an equal one: by that its screen knows.
  expect(follow(`${host}://page/charging_session_summary/812`)?.params).not.toBe(summary?.params);
  expect(follow('https://elsewhere.example/page/settings')).toMatchObject({ name: 'SessionSummary' });
  act(() => shownTree.goBack());
  act(() => shownTree.goBack());
  expect(shownTree.getCurrentRoute()).toMatchObject({ name: 'ScanQR' });
});

test('a link that opens the app has the first screens of its part and of the app below', () => {
  renderTree({ isAuthenticated: true, launchLink: `https://${host}/page/top_up_packages/12/34` });
  const way = [0, 1, 2].map(() => {
    const route = shownTree.getCurrentRoute();
    act(() => shownTree.goBack());
    return route;
  });
  expect(way).toMatchObject([
    { name: 'TopUpBalance', params: { packageId: '12', paymentId: '34' } },
    { name: 'MyBalance' },
    { name: 'PublicCharging' },
  ]);
});

test('a guest’s invitation opens once a login link has signed them in', () => {
  const { store } = renderTree();
  const value = { features: { personalCharging: { isEnabled: true } } } as GlobalSettings;
  const settings = { endpointName: 'getSettings', arg: undefined, value } as const;
  act(() => void store.dispatch(SettingsEndpoints.util.upsertQueryEntries([settings])));
  expect(follow(`${host}://public/invite/1-A7F3`)?.name).not.toBe('AcceptPartnerInvite');
  follow(`${host}://page/login-link/abc`);
  // The tab of home charging appears below, while the sign-in has yet to end.
  act(() => void store.dispatch(setIsAuthenticated(true)));
  expect(shownTree.getCurrentRoute()?.name).toBe('PendingLoginLink');
  act(() => shownTree.resetRoot({ routes: [{ name: 'HomeDrawer' }] }));
  expect(shownTree.getCurrentRoute()).toMatchObject({ name: 'AcceptPartnerInvite', params: { code: '1-A7F3' } });
  expect(waitingLink.read()).toBeNull();
});

test('a guest who goes back from a login link is where they were, not in a profile', () => {
  renderTree();
  const place = shownTree.getCurrentRoute()?.name;
  expect(follow(`${host}://page/login-link/abc`)).toMatchObject({
    name: 'PendingLoginLink',
    params: { loginCode: 'abc' },
  });
  act(() => shownTree.goBack());
  expect(shownTree.getCurrentRoute()?.name).toBe(place);
});

test('a link for a new password leads a guest to the sign-in, and waits for it', () => {
  const { store } = renderTree();
  act(() => void store.dispatch(setIsAuthenticationSkipped(true)));
  const link = `https://${host}/public/password/reset/abc123`;
  follow(link);
  expect(selectIsAuthenticationSkipped(store.getState())).toBe(false);
  expect(waitingLink.read()).toBe(link);
});

test('a link that comes during the sign-in waits like one that opened the app', () => {
  renderTree({ isSignIn: true });
  follow(`${host}://public/invite/1-A7F3`);
  follow('https://elsewhere.example/page/settings');
  expect(waitingLink.read()).toBe(`${host}://public/invite/1-A7F3`);
});

test('a link whose screen goes for new terms waits again, until another one comes', () => {
  renderTree({ isAuthenticated: true });
  const scanned = `https://${host}/public/cs/400101`;
  follow(scanned);
  expect(waitingLink.read()).toBeNull();
  waitingLink.collect();
  expect(waitingLink.read()).toBe(scanned);
  follow(`${host}://page/settings`);
  follow(`${host}://back-from-the-bank`);
  expect(waitingLink.read()).toBe(`${host}://page/settings`);
});

test('a voucher that a link has redeemed isn’t redeemed again after new terms', () => {
  renderTree({ isAuthenticated: true });
  follow(`https://${host}/public/v/SUMMER-25`);
  waitingLink.collect();
  expect(waitingLink.read()).toBeNull();
});

test('a stranger’s page that a link opens doesn’t pass for the operator’s', () => {
  renderTree();
  const address = `https://${host}@evil.example/sign-in`;
  follow(`https://${host}/genericWebView/${encodeURIComponent(encodeURIComponent(address))}`);
  expect(screen.getByText('evil.example')).toBeOnTheScreen();
});
