/*
 * Checks that a provider is offered where operator and build both allow it, Apple first; the build
 * is passed in, so the test device's own system doesn't matter.
 */
import { offeredProviders } from './offeredProviders';

const both = { isGoogleEnabled: true, isAppleEnabled: true };

test.each([
  [both, { hasGoogle: true, hasApple: true }, ['apple', 'google']],
  [both, { hasGoogle: true, hasApple: false }, ['google']],
  [both, { hasGoogle: false, hasApple: true }, ['apple']],
  [{ isAppleEnabled: true }, { hasGoogle: true, hasApple: false }, []],
  [undefined, { hasGoogle: true, hasApple: true }, []],
])('operator %j, build %j: %j', (thirdParty, build, offered) => {
  expect(offeredProviders({ auth: { thirdParty } }, build)).toEqual(offered);
});
