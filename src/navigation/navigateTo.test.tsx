import { act } from '@testing-library/react-native';

import { homes } from '@/app/routes/homes';
import { leftDrawer } from '@/app/routes/LeftDrawerContext';
import { navigateTo, shownTree } from '@/app/routes/navigateTo';

import { renderInApp } from '../../test/renderInApp';
import { AppNavigationContainer } from './AppNavigationContainer';
import { HomeDrawerNavigationComponent } from './main/HomeDrawerNavigationComponent';
import { AppStack } from './stack_builder/AppStack';
import { HeaderWithBackButton } from './stack_builder/HeaderWithBackButton';

jest.mock('./stack_builder/AppScreen', () => ({ AppScreen: () => null }));
jest.mock('./home_tabs/useHomeTabs', () => ({
  useHomeTabs: () => ({
    initialRoute: 'PublicChargingStack',
    tabs: mockTabs.map((route) => ({ route, title: 'nav:map-tab-label', glyph: 'house' })),
  }),
}));
const mockTabs = homes.HomeTabs;

const holders = new Set<string>(Object.keys(homes));
/** A screen that only testers' builds have. */
const FOR_TESTERS = 'PlayGround';
const screens = Object.values(homes)
  .flat()
  .filter((name) => !holders.has(name) && name !== FOR_TESTERS);

// Requests that nobody answers would be tried again and again.
jest.useFakeTimers();

test('every screen opens where its home says, wherever the user is, and the menu makes way', () => {
  const closeDrawer = jest.fn();
  leftDrawer.current = { openDrawer: jest.fn(), closeDrawer };
  renderInApp(
    <AppNavigationContainer ref={shownTree}>
      <AppStack
        routes={{ HomeDrawer: { navigator: HomeDrawerNavigationComponent, header: false } }}
        header={HeaderWithBackButton}
      />
    </AppNavigationContainer>,
  );
  const astray = screens.filter((name) => {
    act(() => navigateTo(name as 'Settings'));
    return shownTree.getCurrentRoute()?.name !== name;
  });
  expect(astray).toEqual([]);
  expect(closeDrawer).toHaveBeenCalledTimes(screens.length);
});
