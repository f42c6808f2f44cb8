import type { Term, TermConsentType } from '@/backend_client';

import { hasBox, prepareTermsFormForApi, termsFormDefaults, termsFormSchema } from './termsForm';

const term = (version_id: number, members: Partial<Term>): Term => ({
  version_id,
  type: 'signup',
  title: '',
  consent_type: 'explicit',
  consent_required: true,
  urls: {},
  ...members,
});

const terms = [
  term(1, { is_required: true }),
  term(2, { consent_type: 'automatic', is_required: true }),
  term(3, { is_checked_by_default: true }),
  term(4, { consent_type: 'automatic', type: 'marketing' }),
];

test('boxes start as the terms and the settings say', () => {
  expect(termsFormDefaults(terms, undefined)).toEqual({
    'terms-1': false,
    'terms-2': true,
    'terms-3': true,
    'terms-4': true,
  });
  const news = { newsAndPromoVersionId: 4, isReceiveNewsAndPromoEnabled: false };
  expect(termsFormDefaults(terms, news)).toMatchObject({ 'terms-2': true, 'terms-4': false });
});

test('only the box of a required explicit term must be ticked', async () => {
  const schema = termsFormSchema(terms);
  const ticked = { 'terms-1': true, 'terms-3': false };
  expect(await schema.isValid(ticked)).toBe(true);
  expect(await schema.isValid({ ...ticked, 'terms-1': false })).toBe(false);
  expect(await schema.isValid({ 'terms-3': true })).toBe(false);
});

test('a term can be agreed to by a box, also in a way that the app doesn’t know yet', async () => {
  const signed = term(5, { consent_type: 'signature' as TermConsentType, is_required: true });
  expect(hasBox(signed)).toBe(true);
  expect(await termsFormSchema([signed]).isValid({ 'terms-5': true })).toBe(true);
  expect(await termsFormSchema([signed]).isValid(termsFormDefaults([signed], undefined))).toBe(false);
});

test('the answers are the boxes alone', () => {
  expect(prepareTermsFormForApi({ 'terms-7': true, 'terms-9': undefined, email: true })).toEqual({
    7: true,
    9: false,
  });
});
