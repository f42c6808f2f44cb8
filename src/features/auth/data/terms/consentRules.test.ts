import type { Term } from '@/backend_client';

import { mustGuestAcceptTerms, mustUserConsentAnew } from './consentRules';

const term = (type: Term['type'], consent_required: boolean) => ({ type, consent_required }) as Term;
const asks = { features: { terms: { isTOUEnabledForUnregisteredUsers: true } } };
const guest = {
  isAuthenticationSkipped: true,
  hasAcceptedTerms: false,
  terms: [term('subscription', false)],
  settings: asks,
};

test.each([
  [{}, true],
  [{ isAuthenticationSkipped: false }, false],
  [{ hasAcceptedTerms: true }, false],
  [{ settings: {} }, false],
  [{ terms: [] }, false],
  [{ terms: undefined }, false],
])('a guest with %j is asked: %s', (change, isAsked) => {
  expect(mustGuestAcceptTerms({ ...guest, ...change })).toBe(isAsked);
});

test.each([
  [true, [term('signup', true)], true],
  [true, [term('signup', false), term('marketing', true)], true],
  [true, [term('top-up', true), term('subscription', true), term('signup', false)], false],
  [true, undefined, false],
  [false, [term('signup', true)], false],
])('signed in %s, terms %j: consent anew %s', (isAuthenticated, terms, isAsked) => {
  expect(mustUserConsentAnew(isAuthenticated, terms)).toBe(isAsked);
});
