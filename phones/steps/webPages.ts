import brand from '@brand/app.json';
import { fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';

import { follow, until } from '../harness/user';

const PAGE = 'https://help.example/start';

test('a web page opens; on Android only when its origin’s storage is empty', async () => {
  follow(`${brand.publicHost}://genericWebView/${encodeURIComponent(encodeURIComponent(PAGE))}`);
  const view = () => screen.UNSAFE_getByType(WebView);
  if (Platform.OS === 'android') {
    expect((await until(view)).props.source).toMatchObject({ baseUrl: 'https://help.example/' });
    fireEvent(view(), 'message');
  }
  await until(() => expect(view().props.source).toEqual({ uri: PAGE }));
});
