import { initializeMobileSDK } from '../backend/mobileSdk';
import { fromBackend, withRetries } from './fromBackend';

const context = { dispatch: undefined, getState: () => undefined };

beforeAll(initializeMobileSDK);

test('a failure becomes plain data, and is tried again as often as asked', async () => {
  const call = jest.fn<Promise<string>, []>();
  call.mockRejectedValue(new TypeError('no'));
  const waits: number[] = [];
  const wait = async (retry: number) => void waits.push(retry);
  const routine = withRetries(
    fromBackend(() => call()),
    { maxRetries: 2, wait },
  );
  expect(await routine(undefined, context)).toEqual({ error: { message: 'no' } });
  expect([call.mock.calls.length, waits]).toEqual([3, [1, 2]]);

  call.mockResolvedValueOnce('there');
  expect(await routine(undefined, context)).toEqual({ data: 'there' });
  expect(call).toHaveBeenCalledTimes(4);
});

test('a change that is overtaken during its last try has not failed', async () => {
  const routine = withRetries(
    fromBackend(() => Promise.reject(new Error('no'))),
    { maxRetries: 0, subject: () => 'light' },
  );
  const results = await Promise.all([routine(undefined, context), routine(undefined, context)]);
  expect(results.map(({ error }) => error?.code)).toEqual(['OVERTAKEN', undefined]);
});
