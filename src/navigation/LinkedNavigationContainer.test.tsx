import { buildConfiguration } from '@brand/buildConfiguration';
import { act } from '@testing-library/react-native';

import { navigateTo, shownTree } from '@/app/routes/navigateTo';
import { onIncomingLink } from '@/platform/incoming_links/incomingLinks';

import { renderInApp } from '../../test/renderInApp';
import { LinkedNavigationContainer } from './LinkedNavigationContainer';
import { mainLinks } from './links/mainLinks';
import { HomeDrawerNavigationComponent } from './main/HomeDrawerNavigationComponent';
import { AppStack } from './stack_builder/AppStack';
import { BackHeader } from './stack_builder/BackHeader';

jest.mock('./stack_builder/AppScreen', () => ({ AppScreen: () => null }));
jest.mock('@/platform/incoming_links/incomingLinks', () => ({
  readLaunchLink: () => Promise.resolve(null),
  onIncomingLink: jest.fn(() => () => undefined),
}));
const host = buildConfiguration.backendConfiguration.host.public;

// Requests that nobody answers would be tried again and again.
jest.useFakeTimers();

test('a link that reaches the running app opens its screen where that lives', async () => {
  renderInApp(
    <LinkedNavigationContainer links={mainLinks}>
      <AppStack
        routes={{ HomeDrawer: { navigator: HomeDrawerNavigationComponent, header: false } }}
        header={BackHeader}
      />
    </LinkedNavigationContainer>,
  );
  await act(() => Promise.resolve());
  const follow = (link: string) => {
    act(() => jest.mocked(onIncomingLink).mock.lastCall?.[0](link));
    return shownTree.getCurrentRoute();
  };

  act(() => navigateTo('Settings'));
  expect(follow(`https://${host}/public/cs/400101`)).toMatchObject({
    name: 'ScanQR',
    params: { qrCode: '400101' },
  });
  expect(follow(`${host}://page/charging_session_summary/812`)).toMatchObject({ name: 'SessionSummary' });
  expect(follow('https://elsewhere.example/page/settings')).toMatchObject({ name: 'SessionSummary' });
  act(() => shownTree.goBack());
  act(() => shownTree.goBack());
  expect(shownTree.getCurrentRoute()).toMatchObject({ name: 'ScanQR' });
});
