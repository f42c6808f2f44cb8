import { brokenPart } from './brokenPart';

test.each([
  [['Nutzungsbedingunge', 'n'], 18 / 19],
  [['Gültig bis ', '11.02.202', '7'], 0.9],
  [['Gültig bis ', '11.02.2027'], undefined],
  [['34,90\u00a0', '€'], 6 / 7],
  [['E-Mail-', 'Adresse'], undefined],
  [['0,39 €/', 'kWh'], undefined],
  [['利用規', '約'], undefined],
  [['one\n', 'two'], undefined],
  [['5,39'], undefined],
])('%j', (lines, part) => {
  expect(brokenPart(lines)).toBe(part);
});
