import type { IncomingHttpHeaders } from 'node:http';
import type { Backend } from '../Backend';
import type { User } from '../world/User';
import { Refusal } from './Refusal';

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

export type Answerer = (call: Call, backend: Backend) => unknown;

/** Without a valid token the answer is 401, which means nothing else. */
export const forUser =
  (answer: (call: Call & { user: User }, backend: Backend) => unknown): Answerer =>
  (call, backend) => {
    if (!call.user) throw new Refusal(401, 'Please sign in.');
    return answer({ ...call, user: call.user }, backend);
  };
