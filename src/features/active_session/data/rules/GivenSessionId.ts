import type { SessionId } from '@/backend_client';

/** As a record, a route or a link brings it: "48120" or 48120. */
export type GivenSessionId = SessionId | number;
