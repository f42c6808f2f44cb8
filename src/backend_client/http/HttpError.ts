import { type AxiosError, isAxiosError } from 'axios';

/** Why no answer came; where one came, `response` says more. */
export type ClientErrorType =
  | 'ECONNABORTED' // the time limit ended it
  | 'ERR_NETWORK' // the server can't be reached
  | 'ERR_BAD_RESPONSE' // an answer that can't be read, or a status from 500
  | 'ERR_BAD_REQUEST' // a status from 400
  | 'ERR_CANCELED';

interface Failure {
  code?: ClientErrorType | (string & {}) | undefined;
  config: { method?: string | undefined; url?: string | undefined };
  response?: { status: number; headers: Record<string, unknown>; data: unknown } | undefined;
}

/**
 * A failed request. It tells which request failed but not what was sent: headers, queries and bodies hold tokens,
 * addresses and passwords, and errors end up in logs and reports.
 */
export class HttpError extends Error {
  override readonly name = 'HttpError';
  readonly code: Failure['code'];
  readonly config: Failure['config'];
  /** Absent when no answer arrived. */
  readonly response: Failure['response'];

  constructor(message: string, { code, config, response }: Failure) {
    super(message);
    this.code = code;
    this.config = { method: config.method, url: config.url?.split('?', 1)[0] };
    this.response = response;
  }

  /** Any other error is returned as it is. */
  static from(failure: unknown): unknown {
    if (!isAxiosError(failure)) return failure;
    const { message, config = {}, response } = failure;
    return new HttpError(message, { code: codeOf(failure), config, response: response && answerOf(response) });
  }
}

export const isHttpError = (error: unknown): error is HttpError => error instanceof HttpError;

/** Browsers name some failures otherwise, or not at all. Without a code the user would read the failure's own words. */
const codeOf = ({ code, response }: AxiosError): Failure['code'] => {
  if (code === 'ETIMEDOUT') return 'ECONNABORTED';
  return code ?? (response ? undefined : 'ERR_NETWORK');
};

const answerOf = (response: { status: number; headers: object; data: unknown }): Failure['response'] => {
  const { 'set-cookie': _, ...headers }: Record<string, unknown> = { ...response.headers };
  return { status: response.status, headers, data: response.data };
};
