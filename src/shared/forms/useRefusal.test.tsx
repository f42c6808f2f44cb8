import { renderHook } from '@testing-library/react-native';

import { toRequestError } from '@/app/cache/RequestError';
import { HttpError } from '@/backend_client';

import { useRefusal } from './useRefusal';

const refusalOf = (data: unknown, fields?: string[]) => {
  const response = { status: 422, headers: {}, data };
  const error = toRequestError(new HttpError('Request failed', { config: {}, response }));
  return renderHook(() => useRefusal(error, fields)).result.current;
};

test.each([
  ['the backend’s words', { message: 'Not valid', errors: { email: ['Taken'] } }, 'Not valid'],
  ['the words for a field that the form doesn’t have', { errors: { email: ['Taken'] } }, 'Taken'],
  [
    'the general text without any words',
    { message: '', errors: [], errorFlags: [] },
    'Unknown error, try again later!',
  ],
  ['nothing of what a field says already', { errors: { password: ['Too short'] } }, undefined],
])('a form shows %s', (_, answer, message) => {
  expect(refusalOf(answer, ['password'])?.message).toBe(message);
});
