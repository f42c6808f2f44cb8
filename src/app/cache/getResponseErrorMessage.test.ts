/*
 * Feeds raw values, plain errors and failed requests to `getResponseErrorMessage`, and checks that
 * only a failure with words of its own yields any. Failures are built as the cache holds them, by
 * way of `toRequestError`.
 */
import { HttpError } from '@/backend_client';

import { getResponseErrorMessage, isMessageNonEmpty } from './getResponseErrorMessage';
import { toRequestError } from './RequestError';

/**
 * Has a response, so the words must come from `data`: "Request failed" may not show up in any
 * result.
 */
const refused = (data: unknown) =>
  toRequestError(new HttpError('Request failed', { config: {}, response: { status: 422, headers: {}, data } }));

test.each([
  ['nothing', null, null],
  ['a text', 'oops', null],
  ['an error of ours', new Error('No card'), { message: 'No card' }],
  ['the same, out of the cache', toRequestError(new Error('No card')), { message: 'No card' }],
  ['no answer', toRequestError(new HttpError('timeout', { code: 'ECONNABORTED', config: {} })), null],
  ['an empty answer', refused(''), null],
  [
    'an answer with words for each field',
    refused({ message: 'Not valid', errors: { email: ['Taken'] }, errorFlags: ['x'] }),
    { message: 'Not valid', fieldErrors: { email: ['Taken'] }, flagErrors: ['x'] },
  ],
  ['an answer without words', refused({}), {}],
  ['an answer whose words are a record', refused({ message: { en: 'No' } }), {}],
])('%s', (_, error, expected) => {
  // `toEqual` passes over undefined members: `{}` also stands for a result whose three members are
  // all undefined.
  expect(getResponseErrorMessage(error)).toEqual(expected);
});

test('a blank message counts as none', () => {
  expect([' \n', '', null, ' a '].map(isMessageNonEmpty)).toEqual([false, false, false, true]);
});
