import type { SessionId } from '@/backend_client';

/** A session's id as a record, a route or a link may contain it: "48120" or 48120. */
export type GivenSessionId = SessionId | number;
