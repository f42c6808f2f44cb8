/*
 * Pins down where the list flips from below the field to above it, and the box that results. The
 * rows come in pairs one point apart, so a changed limit or comparison fails at once.
 */
import { placePicker } from './placePicker';

const WINDOW = { width: 400, height: 1000 };
const SHORT = { window: { width: 400, height: 650 } };
const place = (
  y: number,
  how: { searchable?: boolean; isAndroid?: boolean; isRTL?: boolean; window?: typeof WINDOW } = {},
) =>
  placePicker({
    field: { x: 30, y, width: 300, height: 50 },
    window: WINDOW,
    searchable: false,
    isAndroid: false,
    isRTL: false,
    ...how,
  });

// Android needs 220 points below: 1000 - 730 - 50 is just enough, 731 leaves 219. With a search,
// the field may be at most at 650, which is 0.65 of the height. Elsewhere 250 points are needed,
// and a search takes 350 more: at 350, 600 - 350 leaves exactly 250. On the short screen only the
// rule for fields above 220 lets the list open downward.
it.each([
  // From the field's top; the window ends at 1000, the field is 50 high.
  { y: 730, isAndroid: true, searchable: false, direction: 'top' },
  { y: 731, isAndroid: true, searchable: false, direction: 'bottom' },
  { y: 650, isAndroid: true, searchable: true, direction: 'top' },
  { y: 651, isAndroid: true, searchable: true, direction: 'bottom' },
  { y: 700, isAndroid: false, searchable: false, direction: 'top' },
  { y: 701, isAndroid: false, searchable: false, direction: 'bottom' },
  { y: 350, isAndroid: false, searchable: true, direction: 'top' },
  { y: 351, isAndroid: false, searchable: true, direction: 'bottom' },
  // A short screen never has room for list and keyboard.
  { y: 219, isAndroid: false, searchable: true, ...SHORT, direction: 'top' },
  { y: 220, isAndroid: false, searchable: true, ...SHORT, direction: 'bottom' },
])(
  'keeps the field at the $direction (y $y, Android $isAndroid, searchable $searchable)',
  ({ y, direction, ...how }) => {
    expect(place(y, how).direction).toBe(direction);
  },
);

// Above a field at 800, the box starts at 800 - 201 = 599 and is 200 + 50 + 1 high. From right to
// left, `start` is 400 - 30 - 300 = 70.
it.each([
  ['below the field', 100, {}, { start: 30, top: 100, width: 300, height: 50 }],
  ['above the field', 800, {}, { start: 30, top: 599, width: 300, height: 251 }],
  [
    'above a field near the top',
    150,
    { searchable: true, small: true },
    { start: 30, top: 0, width: 300, height: 251 },
  ],
  ['over the field from right to left', 100, { isRTL: true }, { start: 70, top: 100, width: 300, height: 50 }],
])('places the list %s', (_, y, how, box) => {
  const window = 'small' in how ? { ...WINDOW, height: 300 } : WINDOW;
  const field = { x: 30, y, width: 300, height: 50 };
  expect(placePicker({ field, window, searchable: false, isAndroid: false, isRTL: false, ...how }).box).toEqual(box);
});
