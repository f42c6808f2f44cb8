/*
 * Checks which addresses yield an authorisation code, and that the reader's memory of a found code
 * lasts for one event.
 */
import { ssoCodeReader } from './ssoCodeReader';

const RETURN = 'https://app.example';

test.each([
  ['https://app.example/done?state=1&code=abc', 'abc'],
  ['https://app.example?code=a&code=b', 'b'],
  ['https://app.example/?code=a%20b=c', 'a%20b'],
  ['https://app.example/?code=', null],
  ['https://app.example/?state=1', null],
  ['https://app.example/', null],
  ['https://login.example/?to=https://app.example/?code=abc', null],
  ['https://APP.example/?code=abc', null],
  ['https://app.example.evil.org/?code=abc', null],
  ['https://app.example@evil.org/?code=abc', null],
  ['https://app.example:444/?code=abc', null],
])('%s holds the code %s', (url, code) => {
  // Each row needs its own reader: one that has just found a code answers null to the next event.
  expect(ssoCodeReader()({ url }, RETURN)).toBe(code);
});

test('a custom scheme may be the way back', () => {
  expect(ssoCodeReader()({ url: 'charge://login?code=abc' }, 'charge://login')).toBe('abc');
  // This address passes the prefix check, so the comparison of hosts has to refuse it.
  expect(ssoCodeReader()({ url: 'charge://login-to-evil?code=abc' }, 'charge://login')).toBeNull();
});

test('one code is taken once, and posted forms are none', () => {
  const read = ssoCodeReader();
  const event = { url: `${RETURN}/?code=abc` };
  expect(read({ ...event, navigationType: 'formsubmit' }, RETURN)).toBeNull();
  expect(read(event, undefined)).toBeNull();
  // The two refused events above left no mark, so the first read here still finds the code.
  expect([event, event, event].map((each) => read(each, RETURN))).toEqual(['abc', null, 'abc']);
});
