import type { AxiosResponseHeaders, InternalAxiosRequestConfig } from 'axios';

import { HttpError } from './HttpError';

/** Text that isn't JSON stays text, unless a successful answer claims to be JSON: then it was cut off or garbled. */
export function decodeAnswer(
  this: InternalAxiosRequestConfig,
  body: unknown,
  headers: AxiosResponseHeaders,
  status = 0,
): unknown {
  if (typeof body !== 'string' || body === '') return body;
  try {
    return JSON.parse(body) as unknown;
  } catch {
    const claimsJson = /\bjson\b/i.test(String(headers.getContentType()));
    if (status >= 300 || !claimsJson) return body;
    throw new HttpError('The answer is no valid JSON', {
      code: 'ERR_BAD_RESPONSE',
      config: this,
      response: { status, headers: {}, data: body },
    });
  }
}
