import { keepUnitsWithNumbers } from './keepUnitsWithNumbers';

jest.mock('@/platform/layout_direction/isRTLEnabled', () => ({ isRTLEnabled: () => true }));

test.each([
  ['تبقى 100 kWh من 1.250,5 kWh', 'تبقى <100 kWh> من <1.250,5 kWh>'],
  [[22, ' ', 'kW'], '<22 kW>'],
  ['12.50 EUR', '<12.50 EUR>'],
  ['1 234,50 MAD', '<1 234,50 MAD>'],
  ['1\u00a0234,50\u00a0MAD', '<1\u00a0234,50\u00a0MAD>'],
  ['-6,05 €', '<-6,05 €>'],
  ['سنخصم 10,00 € من (Visa 4242)', 'سنخصم <10,00 €> من (Visa 4242)'],
  ['فقط 0,21 €/kWh', 'فقط <0,21 €/kWh>'],
  ['10-20 kW', '10-<20 kW>'],
  ['נחייב אותך ב-25,00 €, שמור ל-15 דקות', 'נחייב אותך ב-<25,00 €>, שמור ל-15 דקות'],
  ['יתרה (-5,00 €)', 'יתרה (<-5,00 €>)'],
  ['رقم +49 (30) 231 25-101', 'رقم <+49 (30) 231 25-101>'],
  ['מחיר (06:00-22:00)', 'מחיר (<06:00>-22:00)'],
  ['06:00 - 22:00', '06:00 - 22:00'],
  ['יום (06:00 AM - 10:00 PM)', 'יום (<06:00 AM> - <10:00 PM>)'],
  ['5 دقيقة', '5 دقيقة'],
  ['12 Avenue Foch', '12 Avenue Foch'],
])('%j', (children, islands) => {
  expect(keepUnitsWithNumbers(children)).toEqual([islands.replaceAll('<', '\u2066').replaceAll('>', '\u2069')]);
});
