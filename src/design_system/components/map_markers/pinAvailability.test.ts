import { availabilityColors } from './availabilityColors';
import { calculatePointAvailability } from './calculatePointAvailability';
import { getAvailabilityOffsets } from './getAvailabilityOffsets';
import { hexToRgba } from './hexToRgba';

test.each([
  ['1,9,0', 10, 0],
  ['3,1,0', 75, 0],
  ['1,1,2', 25, 50],
  ['0,4,0', 0, 0],
  ['2', 100, 0],
  ['', 0, 100],
  ['0,0,0', 0, 100],
  ['many', 0, 100],
  ['-1,2,0', 0, 100],
])('"%s" means %i %% available and %i %% unknown', (counts, available, unknown) => {
  expect(calculatePointAvailability(counts)).toEqual({ available, unknown });
});

test('arcs reach as far as their shares, the unknown one beyond the available one', () => {
  expect(getAvailabilityOffsets(200, 25, 50)).toEqual({ availableOffset: 150, unknownOffset: 50 });
});

test.each([
  [false, { themeEvseAvailableColor: 'own' }, 'green'],
  [true, { themeEvseAvailableColor: 'own' }, 'own'],
  [true, {}, 'green'],
  [true, undefined, 'green'],
])('with old styles %s and %j, free chargers are %s', (useLegacyStyles, style, color) => {
  const theme = { colorSuccess: 'green', colorTextMuted: 'grey', colorDanger: 'red' };
  expect(availabilityColors(theme, { useLegacyStyles, style })).toEqual({
    available: color,
    unknown: 'grey',
    inUse: 'red',
  });
});

test.each([
  ['#098ADC', 0.2, 'rgba(9, 138, 220, 0.2)'],
  ['#fff', undefined, 'rgba(255, 255, 255, 1)'],
  ['rgba(1, 2, 3, 1)', 0.2, 'rgba(0, 0, 0, 0.2)'],
])('%s at %s', (color, opacity, rgba) => expect(hexToRgba(color, opacity)).toBe(rgba));
