import { CommonActions, TabActions, TabRouter } from '@react-navigation/core';

import { backPastEndedSession } from './backPastEndedSession';

const [MAP, SESSION, HELP] = ['PublicChargingStack', 'ActiveSessionStack', 'Help'] as const;
const options = { routeNames: [MAP, SESSION, HELP], routeParamList: {}, routeGetIdList: {} };

test.each([
  { openedWith: SESSION, firstNow: SESSION, from: MAP, to: SESSION },
  { openedWith: SESSION, firstNow: MAP, from: HELP, to: MAP },
  { openedWith: SESSION, firstNow: MAP, from: MAP, to: undefined },
  { openedWith: MAP, firstNow: SESSION, from: HELP, to: MAP },
])('opened with $openedWith, now $firstNow: back from $from leads to $to', ({ openedWith, firstNow, from, to }) => {
  const router = TabRouter({ initialRouteName: openedWith, backBehavior: 'initialRoute' });
  const jumped = router.getStateForAction(router.getInitialState(options), TabActions.jumpTo(from), options);
  const state = router.getRehydratedState(jumped ?? { routes: [] }, options);
  const back = backPastEndedSession(router, () => firstNow).getStateForAction?.(state, CommonActions.goBack(), options);
  expect(back?.routes[back.index ?? 0]?.name).toBe(to);
});
