/*
 * A base query on `fetch` that hands back every failure as an error value instead of throwing it.
 * The body is read as text before it is parsed, so that an empty one can count as null and one
 * that isn't JSON can still go along with a failed status.
 */
import type { BaseQueryFn } from '@reduxjs/toolkit/query';

import type { EndpointTraits } from './outlastsUser';
import { type RequestError, toRequestError } from './RequestError';

export interface PlainRequest {
  url: string;
  method?: string;
  headers?: Record<string, string>;
  /**
   * Left out, neither a body nor the JSON header is sent; null is sent as the text `null`.
   */
  body?: unknown;
}

const decoded = (text: string): unknown => (text === '' ? null : JSON.parse(text));

/** A refusal may come as a proxy's web page; its status still counts. */
const decodedIfPossible = (text: string): unknown => {
  try {
    return decoded(text);
  } catch {
    return text;
  }
};

/** For services outside the operator's backend: plain HTTP, JSON both ways. */
export const plainRequest: BaseQueryFn<PlainRequest, unknown, RequestError, EndpointTraits> = async (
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
    // A good status with a broken body throws here and ends in the `catch` below, as an error
    // without a response.
    if (response.ok) return { data: decoded(text) };
    const { status } = response;
    return { error: { message: `HTTP ${status}`, code: 'HTTP', response: { status, data: decodedIfPossible(text) } } };
  } catch (error) {
    return { error: toRequestError(error) };
  }
};
