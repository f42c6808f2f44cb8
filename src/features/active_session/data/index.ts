import { sessionReducer } from './sessionSlice';

export const reducers = { session: sessionReducer };

export { useCheckForCompletedSession } from './freshness/useCheckForCompletedSession';
export * from './freshness/useSessionPoll';
export * from './ongoing/activeSessionCache';
export { useHasRunningSessionsStatus } from './ongoing/useHasRunningSessionsStatus';
export type { GivenSessionId } from './rules/GivenSessionId';
export * from './rules/sessionRules';
export * from './SessionEndpoints';
export * from './sessionErrors';
export * from './sessionNews';
export * from './sessionSlice';
export { updateSessionPaymentStatusCache } from './updateSessionPaymentStatusCache';
export { useOngoingSessions } from './ongoing/useOngoingSessions';
export { selectIsChargingOrStarting } from './ongoing/selectIsChargingOrStarting';
