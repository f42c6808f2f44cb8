import type { Translate } from '@/app/localisation/texts';
import type { Emaid } from '@/backend_client';

import { cannotCreateRfIdKey } from './cannotCreateRfIdKey';
import { canReadCards } from './canReadCards';
import { canReissueEmaid } from './canReissueEmaid';
import { editTagSchema } from './editTagSchema';
import { explainFailure } from './explainFailure';
import { payerOf } from './payerOf';
import { newPcidSchema } from './pcidSchemas';

test.each([
  [true, false, false, false, 'email-and-phone-not-verified'],
  [true, false, true, false, 'email-not-verified'],
  [true, true, false, false, 'phone-not-verified'],
  [false, false, false, false, 'profile-incomplete'],
  [false, false, false, true, undefined],
  [true, true, true, true, undefined],
])('verification demanded %s; e-mail %s, phone %s, profile %s: %s', (isDemanded, email, phone, profile, reason) => {
  const flags = { no_service_if_email_not_verified: isDemanded, no_service_if_phone_not_verified: isDemanded };
  const key = cannotCreateRfIdKey(flags, {
    hasEmailVerified: email,
    hasPhoneVerified: phone,
    hasProfileCompleted: profile,
  });
  expect(key?.split('.')[1]).toBe(reason);
});

test.each<[Emaid['status'], Emaid['expireAt'], boolean]>([
  ['active', '2026-05-06T00:00:00Z', true],
  ['active', '2026-05-06T01:00:00Z', false],
  ['active', '2026-04-01T00:00:00Z', true],
  ['active', null, false],
  ['active', 'soon', false],
  ['suspended', '2030-01-01T00:00:00Z', true],
  [undefined, null, true],
])('on 1 May, a certificate that is %s until %s is reissued: %s', (status, expireAt, isOffered) => {
  expect(canReissueEmaid(status, expireAt, Date.parse('2026-05-01T00:00:00Z'))).toBe(isOffered);
});

test.each([
  [{ operatedBy: null, roamingEvseId: null }, true],
  [{ operatedBy: 'Another', roamingEvseId: null }, false],
  [{ operatedBy: null, roamingEvseId: 'DE*ABC*E1' }, false],
  [{ operatedBy: null }, false],
])('%j reads cards: %s', (evse, reads) => {
  expect(canReadCards(evse as Parameters<typeof canReadCards>[0])).toBe(reads);
});

test.each([
  ['wmiv1234567890abc', true],
  ['WMIV1234567890ABC1', true],
  ['WMIV1234567890AB', false],
  ['WMIV1234567890ABC12', false],
  ['WMIV-234567890ABC1', false],
  ['', false],
])('"%s" is a PCID: %s', (pcId, isValid) => {
  const schema = newPcidSchema(((key: string) => key) as Translate);
  expect(schema.isValidSync({ pcId, name: 'Van', vehicleType: 'company' })).toBe(isValid);
});

test.each([
  ['card', { status: 'suspended' }, true],
  ['card', { status: 'disabled' }, false],
  ['card', { name: '  ' }, false],
  ['vehicle', { status: 'active' }, false],
  ['vehicle', { vehicle_type: 'company_car' }, true],
])('a %s with %j can be saved: %s', (kind, values, isValid) => {
  expect(editTagSchema(kind === 'card').isValidSync({ name: 'Mine', ...values })).toBe(isValid);
});

test.each([
  [{ message: 'Not now.', errors: { name: ['Too long.'] } }, 'Not now.'],
  [{ message: ' ', errors: { payment_method: ['Not for cards.'] } }, 'Not for cards.'],
  [{}, 'Something went wrong'],
])('a refusal with %j reads "%s"', (data, text) => {
  expect(explainFailure({ response: { status: 422, data } }, 'Something went wrong')).toBe(text);
});

test.each<[string, Parameters<typeof payerOf>[0], unknown]>([
  ['left alone', { stored: 7, latest: 7, named: 7, hasChosen: false }, 7],
  ['left alone here, changed elsewhere', { stored: 7, latest: 9, named: 7, hasChosen: false }, 9],
  ['chosen', { stored: 7, latest: 9, named: 8, hasChosen: true }, 8],
  ['gone: the default is named', { stored: 7, latest: 7, named: 8, hasChosen: false }, 8],
  ['gone, and no other known', { stored: 7, latest: 7, named: undefined, hasChosen: false }, undefined],
  ['whichever was used last', { stored: 'auto', latest: 'auto', named: 8, hasChosen: false }, 'auto'],
  ['none yet', { stored: null, latest: null, named: 8, hasChosen: false }, 8],
])('what is saved of a card’s method: %s', (_, facts, saved) => {
  expect(payerOf(facts)).toBe(saved);
});
