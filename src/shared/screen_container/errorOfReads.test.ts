import { errorOfReads } from './errorOfReads';

test('an error page takes the place of what is unknown alone, and asks for that again', () => {
  const [known, unknown] = [jest.fn(), jest.fn()];
  const stale = { isError: true, data: [], refetch: known };
  expect(errorOfReads(stale).show).toBe(false);
  const page = errorOfReads(stale, { isError: true, refetch: unknown });
  page.onErrorRetry();
  expect([page.show, known.mock.calls.length, unknown.mock.calls.length]).toEqual([true, 0, 1]);
});
