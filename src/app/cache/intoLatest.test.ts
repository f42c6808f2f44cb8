/*
 * Checks the merging of a sent form with a newer version of its record.
 */
import { intoLatest } from './intoLatest';

test('fields that the user has changed are theirs, all others as another device has saved them', () => {
  const beginning = { name: 'Anna', city: 'Berlin', street: null, vat: 'DE1', company: 'Weber' };
  const values: Record<string, string | null> = { name: 'Anna', city: 'Bonn', street: '', vat: '', company: 'Weber' };
  const latest = { name: 'Anna Weber', city: 'Hamburg', street: 'Elbe 1', vat: 'DE2', company: null };
  // `street` went from null to '', which counts as untouched, so 'Elbe 1' stays; `vat` was emptied
  // by the user, so '' beats 'DE2'.
  expect(intoLatest({ values, beginning }, latest)).toEqual({ ...latest, city: 'Bonn', vat: '' });
  expect(intoLatest({ values, beginning }, {})).toEqual(values);
});
