import { phone } from '../harness/phone';
import { until } from '../harness/user';

test('the app listens on the driver’s private channel', async () => {
  await until(() => expect(phone.callsOf('WebSocketModule.send').join()).toMatch(/"subscribe".*private-/));
});
