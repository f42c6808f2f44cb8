import { useGetOngoingSessionsQuery } from '../SessionEndpoints';
import { useMayHaveSessions } from './useMayHaveSessions';

/** The running sessions of a signed-in user or a guest. */
export const useOngoingSessions = () => useGetOngoingSessionsQuery(undefined, { skip: !useMayHaveSessions() });
