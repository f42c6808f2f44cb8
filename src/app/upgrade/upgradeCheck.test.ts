/*
 * Checks that only a 426 counts as a required upgrade, and that a store link is given only then.
 */
import { isUpgradeRequired, storeLinkOf } from './upgradeCheck';

const answer = (status: number, data: unknown) => ({ message: '', response: { status, data } });

// The links are asked for on iOS. With a 500, the link is withheld although the answer has one.
test.each([
  ['both stores', answer(426, { storeLinks: { ios: 'i', android: 'a' } }), true, 'i'],
  ['only the other store', answer(426, { storeLinks: { android: 'a' } }), true, undefined],
  ['no store', answer(426, null), true, undefined],
  ['another failure', answer(500, { storeLinks: { ios: 'i' } }), false, undefined],
  ['no answer', { message: 'timeout' }, false, undefined],
  ['no failure', undefined, false, undefined],
])('%s', (_, error, isRequired, link) => {
  expect(isUpgradeRequired(error)).toBe(isRequired);
  expect(storeLinkOf(error, 'ios')).toBe(link);
});
