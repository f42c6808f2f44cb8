import NetInfo from '@react-native-community/netinfo';

import { until } from '../harness/user';

test('where only the operator’s backend answers, the app is online', () =>
  until(async () => expect((await NetInfo.fetch()).isInternetReachable).toBe(true)));
