/*
 * Checks that member names formed at run time agree with those the types promise, and that lookups
 * and day order hold at their edges.
 */
import { isMember, positionIn, textsOf } from './enumeration';
import {
  ConnectorTypeEnum,
  CurrentElectricityType,
  DayOfWeekEnum,
  EVSEStatusEnum,
  PriceTypeEnum,
  SessionChargingPeriodStateEnum,
  ThemeEnum,
} from './enumerations';
import { areConsecutiveDays } from './tariff_vocabulary';

// For example, "nema-5-20" splits into "nema", "5" and "20", which join as `Nema520`.
test('a member is named after its text', () => {
  expect([
    EVSEStatusEnum.OutOfOrder,
    EVSEStatusEnum.SuspendedEV,
    ConnectorTypeEnum.Nema520,
    PriceTypeEnum.DurationEnergyTimeOfDay,
    SessionChargingPeriodStateEnum.Chargingday,
    ThemeEnum.USERSELECTED,
    CurrentElectricityType[CurrentElectricityType.ACDC],
  ]).toEqual([
    'out of order',
    'suspendedEV',
    'nema-5-20',
    'duration+energy time of day',
    'charging@day',
    'USER_SELECTED',
    'ACDC',
  ]);
});

test('a list knows its texts, exactly and in order', () => {
  expect(textsOf(ThemeEnum)).toEqual(['USER_SELECTED', 'LIGHT', 'DARK']);
  expect([isMember(ThemeEnum, 'LIGHT'), isMember(ThemeEnum, 'light'), isMember(ThemeEnum, null)]).toEqual([
    true,
    false,
    false,
  ]);
  // Seven days count from 0, so Sunday is 6; matching respects case.
  expect([positionIn(DayOfWeekEnum, 'SUNDAY'), positionIn(DayOfWeekEnum, 'Sunday')]).toEqual([6, -1]);
});

// The week doesn't wrap from Sunday to Monday. HOLIDAY has position -1, and -1 + 1 is Monday's 0,
// so a bare comparison of positions would wrongly accept the last row.
test.each([
  ['SATURDAY', 'SUNDAY', true],
  ['SUNDAY', 'MONDAY', false],
  ['TUESDAY', 'MONDAY', false],
  ['MONDAY', 'MONDAY', false],
  ['SUNDAY', 'HOLIDAY', false],
  ['HOLIDAY', 'MONDAY', false],
])('%s, %s: consecutive is %s', (first, second, expected) => {
  expect(areConsecutiveDays(first, second)).toBe(expected);
});
