import type { MapFilterValues } from '@/backend_client';

import { type FilterForm, filtersOf, formOf } from './filterForm';

test.each<[Partial<FilterForm>, MapFilterValues]>([
  [{}, {}],
  [{ ac: false }, { current_type: 'dc' }],
  [
    { dc: false, min_power: 50 },
    { current_type: 'ac', min_power: 50 },
  ],
  [
    { networks: false, plugs: ['ccs2'] },
    { networks: false, plug_type: ['ccs2'] },
  ],
  [
    { openOnly: true, cable_only: true, free_only: true },
    { openOnly: true, cable_only: true, free_only: true },
  ],
])('the form with %j filters by %j, and comes back from that', (changes, filters) => {
  const form = { ...formOf({}), ...changes };
  expect(filtersOf(form)).toStrictEqual(filters);
  expect(formOf(filters)).toEqual(form);
});
