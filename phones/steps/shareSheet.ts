import { fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { phone } from '../harness/phone';
import { press, see, until } from '../harness/user';

const SHARE = Platform.OS === 'ios' ? 'ActionSheetManager.showShareActionSheetWithOptions' : 'ShareModule.share';

test('the link to a charger at home goes to the system’s share sheet', async () => {
  await press('Home Charging');
  // The pages wait for their width, and nothing has a width here.
  const pages = await until(() => screen.getByTestId('personalCharging-pages'));
  fireEvent(pages, 'layout', { nativeEvent: { layout: { width: 390 } } });
  await press('Pending access request');
  await press('Add Member');
  await press('Share Link');
  await see('The link has been shared.');
  expect(phone.callsOf(SHARE)[0]?.[0]).toMatchObject({
    message: expect.stringMatching(/\n.+\/share-code\/home-601-k7x2\/\?timestamp=\d+$/),
  });
});
