import { placeTimeBox } from './placeTimeBox';

test.each([
  ['near the end it stands before its line', { x: 390, y: 20 }, { x: 340, y: 30 }],
  ['near the start it stands behind its line', { x: 10, y: 20 }, { x: 10, y: 30 }],
  ['elsewhere it lies over its line', { x: 200, y: 20 }, { x: 180, y: 30 }],
  ['a low reading has it above', { x: 200, y: 100 }, { x: 180, y: 70 }],
])('%s', (_, reading, place) => {
  expect(placeTimeBox({ ...reading, box: { width: 50, height: 20 }, chartWidth: 400 })).toEqual(place);
});
