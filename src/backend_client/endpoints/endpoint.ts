import type { CountryCode } from '../records/forms';
import type { Shape } from '../shapes/Shape';

export type Method = 'get' | 'post' | 'put' | 'patch' | 'delete' | 'options';

/** One request of the operator backend. `Call` is how callers make it; it exists for the compiler only. */
export interface Endpoint<Call = unknown> {
  readonly method: Method;
  /** Below "/api/v1"; a name in braces stands for that member of the argument: "/app/session/{session_id}". */
  readonly path: string;
  /** Members of the argument that travel in the query, in this order. */
  readonly query: readonly string[];
  /** "data" when the answer travels as `{ "data": … }`. */
  readonly wrapped?: 'data';
  /** The shape that the answer has to have. With any other the request counts as failed. */
  readonly answer: Shape;
  readonly argument: 'required' | 'optional';
  /** Nothing may send the request twice: the backend would pay or start again, or refuse what it has just done. */
  readonly isOnce?: boolean;
  readonly call?: Call;
}

/** The argument of a request that takes none. */
export type NoMembers = Record<string, never>;

/** Without it the backend goes by the country in the header, then by the user's own. Empty means none. */
export type OfCountry = { operatorCountry?: CountryCode };

interface Details<Argument> {
  query?: readonly (keyof Argument & string)[];
  wrapped?: 'data';
  argument?: 'optional';
  isOnce?: true;
}

type RequestLine = `${Uppercase<Method>} /app/${string}`;

/**
 * A row of the endpoint table. Members of `Argument` are named as the backend names them; `payload` becomes the
 * request's body. Where nothing is read from the answer, its type is `void`.
 */
export function endpoint<Argument, Answer>(
  request: RequestLine,
  answer: Shape,
  details: Details<Argument> & { argument: 'optional' },
): Endpoint<(argument?: Argument) => Promise<Answer>>;
export function endpoint<Argument, Answer>(
  request: RequestLine,
  answer: Shape,
  details?: Omit<Details<Argument>, 'argument'>,
): Endpoint<(argument: Argument) => Promise<Answer>>;
export function endpoint(
  request: RequestLine,
  answer: Shape,
  details: Details<Record<string, unknown>> = {},
): Endpoint {
  const [verb = '', path = ''] = request.split(' ');
  return { method: verb.toLowerCase() as Method, path, answer, query: [], argument: 'required', ...details };
}
