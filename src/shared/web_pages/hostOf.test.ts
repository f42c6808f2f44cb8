/*
 * Checks that a host comes out in one plain form: the port stays, a full-width letter becomes an
 * ordinary one, and a Cyrillic letter shows as `xn--`.
 */
import { hostOf } from './hostOf';

// As phones read it.
jest.mock('@/platform/links/readAddress', () => ({
  readAddress: (address: string) => ({ host: /\/\/([^/]*)/.exec(address)?.[1] }),
}));

test.each([
  ['https://charge.demo:8080/a', 'charge.demo:8080'],
  ['https://сharge.demo/a', 'xn--harge-0ye.demo'],
  ['https://ｃharge.demo/a', 'charge.demo'],
  ['https://MÜLLER.example', 'xn--mller-kva.example'],
])('%s stands on %s', (address, host) => {
  expect(hostOf(address)).toBe(host);
});
