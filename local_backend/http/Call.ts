import type { IncomingHttpHeaders } from 'node:http';
import type { User } from '../world/User';

/** One request, as an area sees it. */
export interface Call {
  /** Members of the path. */
  path: Readonly<Record<string, string>>;
  query: Readonly<Record<string, unknown>>;
  headers: IncomingHttpHeaders;
  body: unknown;
  /** Whose valid token came with the request. */
  user: User | null;
}
