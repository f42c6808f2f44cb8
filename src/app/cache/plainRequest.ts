import type { BaseQueryFn } from '@reduxjs/toolkit/query';

import { type RequestError, toRequestError } from './RequestError';

export interface PlainRequest {
  url: string;
  method?: string;
  headers?: Record<string, string>;
  body?: unknown;
}

/** For services outside the operator's backend: plain HTTP, JSON both ways. */
export const plainRequest: BaseQueryFn<PlainRequest, unknown, RequestError> = async (
  { url, method = 'GET', headers, body },
  { signal },
) => {
  try {
    const response = await fetch(url, {
      method,
      signal,
      headers: { ...(body !== undefined && { 'Content-Type': 'application/json' }), ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await response.text();
    const data: unknown = text === '' ? null : JSON.parse(text);
    if (response.ok) return { data };
    return { error: { message: `HTTP ${response.status}`, code: 'HTTP', response: { status: response.status, data } } };
  } catch (error) {
    return { error: toRequestError(error) };
  }
};
