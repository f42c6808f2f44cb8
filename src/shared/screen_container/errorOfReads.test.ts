import { errorOfReads } from './errorOfReads';

test('the error page shows only for reads without an answer, and repeats those', () => {
  const [known, unknown] = [jest.fn(), jest.fn()];
  const stale = { isError: true, data: [], refetch: known };
  expect(errorOfReads(stale).show).toBe(false);
  const page = errorOfReads(stale, { isError: true, refetch: unknown });
  page.onErrorRetry();
  expect([page.show, known.mock.calls.length, unknown.mock.calls.length]).toEqual([true, 0, 1]);
});
