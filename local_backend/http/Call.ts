import type { IncomingHttpHeaders } from 'node:http';
import type { User } from '../world/User';

/** A request, as the functions in `areas/` get it. */
export interface Call {
  /** The parameters in the path. */
  path: Readonly<Record<string, string>>;
  query: Readonly<Record<string, unknown>>;
  headers: IncomingHttpHeaders;
  body: unknown;
  /** The user whose valid token came with the request. */
  user: User | null;
}
