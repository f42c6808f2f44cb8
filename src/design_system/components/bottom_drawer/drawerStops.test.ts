import { drawerStops } from './drawerStops';

it('first shows the handle and just the main content', () => {
  expect(drawerStops(120, { spacingS: 16 })[0]).toBe(157);
});
