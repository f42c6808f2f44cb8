import { columnsOf } from './columnsOf';

test('each header heads its column', () => {
  const rows = [
    ['a', '1'],
    ['b', '2'],
  ];
  expect(columnsOf(['Letter', 'Number'], rows)).toEqual([
    ['Letter', 'a', 'b'],
    ['Number', '1', '2'],
  ]);
  expect(columnsOf(['Letter'], [])).toEqual([['Letter']]);
  expect(columnsOf([], rows)).toEqual([]);
});

test('the error names a row that is too short or too long', () => {
  expect(() => columnsOf(['Letter'], [['a'], ['b', '2'], []])).toThrow(
    'Mismatching Table headers and rows for row: ["b","2"]',
  );
});
