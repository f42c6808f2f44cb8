import brand from '@brand/app.json';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';
import { WebView } from 'react-native-webview';

import { navigateTo } from '@/app/routes/navigateTo';

import { browser } from '../fakes/browser';
import { phone } from '../harness/phone';
import { follow, press, see, until } from '../harness/user';

const PAGE = 'https://help.example/start';

/** The web view once it shows its page: on Android, the storage of the page's origin is emptied first. */
const openedView = async () => {
  const view = () => screen.UNSAFE_getByType(WebView);
  if (Platform.OS === 'android') {
    const { origin } = new URL((await until(view)).props.source.baseUrl as string);
    fireEvent(view(), 'message');
    await until(() => expect(view().props.source.uri).toMatch(origin));
  }
  return until(view);
};

test('a web page opens; on Android only when its origin’s storage is empty', async () => {
  follow(`${brand.publicHost}://genericWebView/${encodeURIComponent(encodeURIComponent(PAGE))}`);
  const view = await openedView();
  expect(view.props.source).toEqual({ uri: PAGE });
  // While another app is in front, the system may end a page's process. The page would come back white.
  fireEvent(view, Platform.OS === 'ios' ? 'contentProcessDidTerminate' : 'renderProcessGone');
  expect(screen.UNSAFE_getByType(WebView) === view).toBe(false);
});

test.each(['public/receipts/7', 'documents/manual.pdf'])(
  'a link to %s leads on to the browser, not to this app again',
  async (path) => {
    follow(`https://${brand.publicHost}/${path}`);
    const address = expect.stringMatching(new RegExp(`/${path}$`));
    await until(() =>
      Platform.OS === 'android'
        ? expect(browser.opened).toContainEqual([address, { browserPackage: browser.name }])
        : expect(phone.callsOf('LinkingManager.openURL')).toContainEqual([address]),
    );
  },
);

test('a bank’s page leads to the bank’s app, and what was confirmed there is paid on coming back', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No such app'));
  act(() => navigateTo('TopUpBalance', { packageId: 1, paymentId: 202 }));
  await press('I accept the Balance Terms.');
  await press('Buy');
  await press('Continue');
  const { source, onShouldStartLoadWithRequest: mayLoad } = (await openedView()).props;
  expect([source.uri, 'demobank://confirm'].map((url) => mayLoad({ url }))).toEqual([true, false]);
  expect(open.mock.calls).toEqual([['demobank://confirm']]);

  act(() => phone.emit('appStateDidChange', { app_state: 'background' }));
  await fetch(`${source.uri}/confirmed`);
  act(() => phone.emit('appStateDidChange', { app_state: 'active' }));
  await see(/52,60/);
  open.mockRestore();
});
