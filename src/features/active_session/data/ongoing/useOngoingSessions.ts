import { useGetOngoingSessionsQuery } from '../SessionEndpoints';
import { useMayHaveSessions } from './useMayHaveSessions';

/** The running sessions of who is signed in or charges as a guest. */
export const useOngoingSessions = () => useGetOngoingSessionsQuery(undefined, { skip: !useMayHaveSessions() });
