/*
 * Checks the import rule against pairs of an importing file and the name it imports. Rows of the
 * first table must give no reason, rows of the second a reason that contains the words in their
 * last column. The tables leave out `src/`, which the tests put in front.
 */
import { wrongDoor } from './wrongDoor';

test.each([
  ['features/map/components/A.tsx', '@/features/locations/components/B'],
  ['features/map/screens/A.tsx', '../components/B'],
  ['features/auth/components/A.tsx', '@/features/payments/data/a'],
  ['features/auth/data/a.ts', '@/shared/formatting/b'],
  ['navigation/screens.ts', '@/features/map/screens/B'],
  ['features/map/data/a.test.ts', '../../../../test/openApp'],
])('%s may import %s', (file, name) => {
  expect(wrongDoor(`src/${file}`, name)).toBeUndefined();
});

// The last column tells which check refuses, so their order counts too: `../../auth/components/B`
// is refused for being relative, although auth stands before map in the feature order.
test.each([
  ['features/locations/components/A.tsx', '@/features/map/components/B', 'before it'],
  ['features/account/components/A.tsx', '@/features/unlisted/components/B', 'before it'],
  ['features/map/screens/A.tsx', '@/features/auth/screens/B', 'may not import'],
  ['features/map/components/A.tsx', '../screens/B', 'may not import'],
  ['features/map/components/A.tsx', '../../auth/components/B', 'by its name'],
  ['features/map/data/a.ts', '../components/B', 'may not import'],
  ['features/map/data/pins/a.ts', '..', 'the file meant'],
  ['app/store/a.ts', '@/features/map/data', 'the file meant'],
  ['features/map/data/a.ts', '@/shared/formatting/../forms/b', 'may not import'],
  ['shared/headers/A.tsx', '@/features/auth/components/B', 'may not import'],
  ['app/cache/a.ts', '../store/b', 'may not import'],
  ['app/unlisted/a.ts', '@/platform/b', 'no room'],
  ['features/map/data/a.ts', '../../../../local_backend/b', 'only tests'],
])('%s may not import %s', (file, name, reason) => {
  expect(wrongDoor(`src/${file}`, name)).toContain(reason);
});
