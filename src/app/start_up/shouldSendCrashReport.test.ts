/*
 * Puts one crash report per table row through the filter and compares its verdict, covering HTTP
 * errors, a time-out, a map link that won't open, and faults that do get sent.
 */
import { HttpError } from '@/backend_client';

import { shouldSendCrashReport } from './shouldSendCrashReport';

const answered = (status: number) =>
  new HttpError('', { config: {}, response: { status, headers: {}, data: undefined } });

test.each([
  ['refused request', answered(404), '', false],
  ['failed server', answered(503), '', true],
  ['no answer', new HttpError('', { config: {} }), '', false],
  ['time-out of whatever kind', { code: 'ECONNABORTED' }, '', false],
  ['no map app', new Error(), 'Unable to open URL: maps://?q=1. Add maps to …', false],
  ['our own fault', new TypeError('x is undefined'), 'x is undefined', true],
  ['thrown text', 'oops', 'oops', true],
])('%s', (_, cause, message, isSent) => {
  // The row's text comes second, so a filter that looked only at the first message would fail
  // here.
  expect(shouldSendCrashReport({ cause, messages: ['first', message] })).toBe(isSent);
});
