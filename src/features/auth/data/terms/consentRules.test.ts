import type { Term } from '@/backend_client';

import { mustGuestAcceptTerms, mustUserConsentAnew, termsToAsk } from './consentRules';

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

test('a new user is asked for what an account needs, a known one for what has changed', () => {
  const news = { ...term('marketing', true), show_on_signup: true };
  const answered = term('signup', false);
  const terms = [answered, term('marketing', true), news, term('top-up', true)];
  expect(termsToAsk(terms, false)).toEqual([answered, news]);
  expect(termsToAsk(terms, true)).toEqual([terms[1], news]);
});
