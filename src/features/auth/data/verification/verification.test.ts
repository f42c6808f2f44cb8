import { getCountdownTimeRemaining } from './getCountdownTimeRemaining';
import { isVerificationLink } from './isVerificationLink';
import { verificationPages } from './verificationPages';

test.each([
  [0.999, 0],
  [1, 29],
  [29.5, 1],
  [30, 0],
  [31, 0],
  [-0.005, 0],
])('%d s after the last code there are %d s left', (elapsed, left) => {
  const now = 1_800_000_000_000;
  expect(getCountdownTimeRemaining(30, now - elapsed * 1000, now)).toBe(left);
});

test('without a last code there is nothing to wait for', () => {
  expect(getCountdownTimeRemaining(30, undefined)).toBe(0);
});

test.each([
  ['http://localhost:4000/public/profile/verify/email/abc', true],
  ['https://localhost:4000/public/profile/verify/email/abc', true],
  ['https://localhost:4000@evil.org/public/profile/verify/email/abc', false],
  ['https://evil.org/public/profile/verify/email/abc', false],
  ['ftp://localhost:4000/public', false],
  ['/public/profile/verify/email/abc', false],
])('%s is asked for: %s', (link, isAsked) => {
  expect(isVerificationLink(link)).toBe(isAsked);
});

test.each([
  [false, false, false, ['details', 'email', 'phone', 'done'], 0],
  [true, false, false, ['email', 'phone', 'done'], 1],
  [false, true, true, ['details', 'done'], 2],
  [true, true, true, [], 3],
])('profile %s, e-mail %s, phone %s: %j from step %d', (profile, email, phone, pages, firstStep) => {
  const statuses = { hasProfileCompleted: profile, hasEmailVerified: email, hasPhoneVerified: phone };
  expect(verificationPages(statuses)).toEqual({ pages, firstStep });
});
