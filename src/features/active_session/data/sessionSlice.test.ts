import { appStateReset } from '@/app/state/appStateReset';

import { sessionReducer, setActiveSessionEvseErrorCode, setActiveSessionLastUpdatedAt } from './sessionSlice';

test('what a charger told one user is not told to the next', () => {
  const actions = [setActiveSessionLastUpdatedAt({ 12: 1 }), setActiveSessionEvseErrorCode('GroundFailure')];
  const state = actions.reduce(sessionReducer, undefined);
  expect(state).toEqual({ activeSessionsLastUpdatedAt: { 12: 1 }, activeSessionEvseErrorCode: 'GroundFailure' });
  expect(sessionReducer(state, appStateReset())).toEqual({ activeSessionsLastUpdatedAt: {} });
});
