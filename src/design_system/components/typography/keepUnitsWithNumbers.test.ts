import { keepUnitsWithNumbers } from './keepUnitsWithNumbers';

test.each([
  ['تبقى 100 kWh من 1.250,5 kWh', 'تبقى <100 kWh> من <1.250,5 kWh>'],
  [[22, ' ', 'kW'], '<22 kW>'],
  ['12.50 EUR', '<12.50 EUR>'],
  ['5 دقيقة', '5 دقيقة'],
  ['12 Avenue Foch', '12 Avenue Foch'],
])('%j', (children, islands) => {
  expect(keepUnitsWithNumbers(children)).toEqual([islands.replaceAll('<', '\u2066').replaceAll('>', '\u2069')]);
});
