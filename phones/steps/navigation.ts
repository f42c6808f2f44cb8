import brand from '@brand/app.json';
import { act, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { shownTree } from '@/app/routes/navigateTo';

import { phone } from '../harness/phone';
import { follow, press, see, until } from '../harness/user';

test('the menu opens, and Android’s back button closes it', async () => {
  await press('More options');
  await see('Anna Bergmann');
  if (Platform.OS !== 'android') return;
  act(() => phone.emit('hardwareBackPress'));
  await until(() => expect(screen.queryByText('Anna Bergmann')).toBeNull());
});

test.each([
  ['the brand’s scheme', () => `${brand.publicHost}://`],
  ['the brand’s host', () => `https://${brand.publicHost}/`],
  ['the backend', () => `${process.env.EXPO_PUBLIC_BACKEND_URL}/`],
])('a link of %s opens its screen', async (_, start) => {
  follow(`${start()}page/settings`);
  await until(() => expect(shownTree.getCurrentRoute()?.name).toBe('Settings'));
  await until(() => screen.UNSAFE_getAllByProps({ title: 'Settings' }));
});
