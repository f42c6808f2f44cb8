import { lookOf } from './lookOf';
import type { StackRoute } from './StackRoutes';

test.each<[StackRoute, unknown, string | undefined, boolean]>([
  [{ presentation: 'asAsked' }, 'containedModal', 'containedModal', false],
  [{ presentation: 'asAsked' }, 'modal', 'modal', true],
  [{ presentation: 'asAsked' }, 'sideways', undefined, false],
  [{ presentation: 'asAsked' }, ['modal'], undefined, false],
  [{}, 'containedModal', undefined, false],
  [{ presentation: 'modal', closes: true }, 'card', 'modal', true],
  [{ closes: 'unlessCard' }, 'card', undefined, false],
  [{ closes: 'unlessCard' }, undefined, undefined, true],
])('the row %j, opened as %j', (row, presentationMode, presentation, closes) => {
  expect(lookOf(row, { presentationMode })).toEqual({ presentation, closes });
});
