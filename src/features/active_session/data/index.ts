import { sessionReducer } from './sessionSlice';

export const reducers = { session: sessionReducer };

export { useCatchUpWithSessions } from './freshness/useCatchUpWithSessions';
export { useCheckForCompletedSession } from './freshness/useCheckForCompletedSession';
export * from './freshness/useSessionPoll';
export * from './ongoing/activeSessionCache';
export { useHasRunningSessionsStatus } from './ongoing/useHasRunningSessionsStatus';
export { isSessionOver, isSessionStoppingOrOver, isSessionUnderWay } from './ongoing/weighNews';
export * from './paying/usersPart';
export * from './rules/calculateRemainingAllowance';
export * from './rules/findActiveSession';
export * from './rules/idleFees';
export * from './rules/parsePowerHistory';
export * from './rules/sessionFigures';
export * from './rules/sessionRules';
export * from './rules/smartCharging';
export * from './rules/startPayload';
export * from './SessionEndpoints';
export * from './sessionErrors';
export * from './sessionNews';
export * from './sessionSlice';
export { updateSessionPaymentStatusCache } from './updateSessionPaymentStatusCache';
export type { SteadySession } from './ongoing/SteadySession';
export { useOngoingSessions } from './ongoing/useOngoingSessions';
export * from './ongoing/useSessionAt';
export { selectIsChargingOrStarting } from './ongoing/selectIsChargingOrStarting';
