/*
 * Follows a receipt from its button to where each system puts it: iOS hands its address to the
 * browser, while Android copies the file to the downloads and opens that copy.
 */
import { act } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { navigateTo } from '@/app/routes/navigateTo';

import { phone } from '../harness/phone';
import { press, until } from '../harness/user';

const RECEIPT = expect.stringMatching(/top-up-\d+\.pdf$/);

test('a receipt goes to Android’s downloads and is shown; on iOS the browser takes it', async () => {
  // A fixed version makes the path through Android's media store the one that is tested.
  if (Platform.OS === 'android') jest.spyOn(Platform, 'Version', 'get').mockReturnValue(34);
  act(() => navigateTo('MyBalance'));
  await press('Receipt');
  if (Platform.OS === 'ios') {
    await until(() => expect(phone.callsOf('LinkingManager.openURL')).toContainEqual([RECEIPT]));
    return;
  }
  // Waits until the cached file is deleted, then looks at the copy and the view.
  await until(() => expect(phone.callsOf('ReactNativeBlobUtil.unlink')).toHaveLength(1));
  expect(phone.callsOf('ReactNativeBlobUtil.copyToMediaStore')).toMatchObject([
    [{ name: RECEIPT }, 'Download', '/cache/1.pdf'],
  ]);
  // The copy's address is opened, not the cached file, which is gone by now.
  expect(phone.callsOf('ReactNativeBlobUtil.actionViewIntent')[0]?.[0]).toBe('content://downloads/1');
});
