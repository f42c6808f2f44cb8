import { act } from '@testing-library/react-native';

import { createControlClient } from '../../local_backend/controlClient';
import { ANNA } from '../../local_backend/seeds/drivers';
import { phone } from '../harness/phone';
import { see, until } from '../harness/user';

test('the push service learns whose phone this is, and the backend how to reach it', async () => {
  await until(() => expect(phone.callsOf('OneSignal.login')).toEqual([[String(ANNA)]]));
  const backend = createControlClient(process.env.EXPO_PUBLIC_BACKEND_URL ?? '');
  await until(async () => expect(JSON.stringify(await backend.requests('POST'))).toContain('subscription 1'));
});

test('the push service logs nothing of the driver', () => {
  expect(phone.callsOf('OneSignal.initialize')).toHaveLength(1);
  expect(phone.callsOf('OneSignal.setLogLevel')).toEqual([]);
});

test('an opened message leads to its screen', async () => {
  const [[tap] = []] = phone.callsOf('OneSignal.onNotificationClicked') as [(event: object) => void][];
  const additionalData = { action: { name: 'TopUp3DS', params: { paymentTransactionId: 1 } } };
  act(() => tap?.({ notification: { additionalData }, result: {} }));
  await see(/Top.up/i);
});
