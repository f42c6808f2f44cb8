import { calculateRecordXandY } from './calculateRecordXandY';
import { calculateTimestampIntervalPercentages } from './calculateTimestampIntervalPercentages';
import type { ChartPoint, ScheduleChartPoint } from './ChartPoint';
import { formatTime } from './formatTime';
import { getMaxAndAvgChargeValues } from './getMaxAndAvgChargeValues';
import { getOutOfChargeItemsList } from './getOutOfChargeItemsList';
import { linePath } from './linePath';
import { placeReadings } from './placeReadings';
import { reconcileChartTimeBounds } from './reconcileChartTimeBounds';

const at = (clock: string) => new Date(`2022-09-12T${clock}`);

/** "08:20 3, 09:00 -": the dash stands for no value. */
const points = (text: string): ChartPoint[] =>
  text
    .split(', ')
    .filter(Boolean)
    .map((point) => point.split(' '))
    .map(([time = '', value]) => ({ time: at(time), value: value === '-' ? null : Number(value) }));
const written = (list: readonly ChartPoint[]) =>
  list.map(({ time, value }) => `${formatTime(time)} ${value ?? '-'}`).join(', ');
const limits = (text: string): ScheduleChartPoint[] => points(text).map((point) => ({ ...point, type: null }));

test.each([
  ['07:03', '07:03'],
  ['00:00', '00:00'],
  ['23:30:59', '23:30'],
])('%s reads %s', (time, text) => expect(formatTime(at(time))).toBe(text));

test.each([
  ['overlapping', '10:30 6, 12:00 0', '10:00 3, 11:00 4', '10:00 -, 10:30 6, 12:00 0', '10:00 3, 11:00 4, 12:00 -'],
  ['unsorted', '12:00 0, 10:00 6', '11:00 4, 10:00 3', '10:00 6, 12:00 0', '10:00 3, 11:00 4, 12:00 -'],
  ['without a schedule', '', '11:00 4, 10:00 3', '', '10:00 3, 11:00 4'],
  ['without power', '10:00 6', '', '10:00 6', ''],
])('schedule and power, %s, get one span', (_, schedule, power, alignedSchedule, alignedPower) => {
  const entries = points(schedule).map(({ time, value }) => ({
    timestamp: time.toISOString(),
    limit: value ?? undefined,
    type: 'charging' as const,
  }));
  const { chargingSchedule, powerHistory } = reconcileChartTimeBounds(entries, points(power));
  expect([written(chargingSchedule), written(powerHistory)]).toEqual([alignedSchedule, alignedPower]);
});

test.each([
  ['', '10:00 7.2, 11:00 3', 8, 4],
  ['', '10:00 5', 5, 3],
  ['10:00 11', '10:00 7.4, 11:00 -', 11, 6],
  ['', '10:00 0, 11:00 -2', 0, 0],
])('a scale for limits "%s" and power "%s" ends at %i, with %i in the middle', (schedule, power, top, middle) => {
  expect(getMaxAndAvgChargeValues(points(schedule), points(power))).toEqual({ maxCharge: top, averageCharge: middle });
});

test.each([
  [
    '08:20 6, 09:00 0, 10:20 6, 11:30 0, 12:00 11, 13:20 4',
    '08:20 3, 08:40 5, 09:00 0, 10:20 0, 10:30 5, 11:00 2, 11:30 5, 12:00 3, 12:30 7, 13:20 0',
    '08:20 -, 08:40 -, 09:00 0, 10:20 0, 10:30 -, 11:00 -, 11:30 5, 12:00 3, 12:30 -, 13:20 -',
  ],
  ['08:00 0, 09:00 0, 10:00 -', '08:00 1, 09:30 2, 10:30 3', '08:00 1, 09:30 2, 10:30 -'],
  ['08:00 6, 09:00 0', '09:00 1, 10:00 2', '09:00 -, 10:00 -'],
])('with the schedule "%s", of "%s" only "%s" was drawn while nothing was allowed', (schedule, power, unscheduled) => {
  expect(written(getOutOfChargeItemsList(limits(schedule), points(power)))).toBe(unscheduled);
});

test.each([
  [
    ['08:00', '12:00', '09:00'],
    [25, 75],
  ],
  [['08:00'], [100]],
  [[], [100]],
  [['08:00', '08:00', '08:00'], [100]],
])('%j share the width as %j', (times, shares) => {
  expect(calculateTimestampIntervalPercentages(times.map(at))).toEqual(shares);
});

test.each([
  ['half way, half as high', '08:00 6, 10:00 0', 10, '09:00 5', { xPos: 150, yPos: 70 }],
  ['without a limit', '08:00 6, 10:00 0', 10, '08:00 -', { xPos: 0, yPos: 0 }],
  ['on an empty scale', '08:00 0, 10:00 0', 0, '09:00 5', null],
  ['in a schedule of one moment', '08:00 6, 08:00 0', 10, '08:00 5', null],
  ['in a schedule of one entry', '08:00 6', 10, '08:00 5', null],
])('a record %s', (_, schedule, maxCharge, record, position) => {
  const [pointToCalculate] = points(record);
  expect(
    calculateRecordXandY({ smartChargingSchedule: limits(schedule), maxCharge, chartWidth: 400, pointToCalculate }),
  ).toEqual(position);
});

test.each([
  ['08:00 0, 09:00 5, 10:00 10', 10, 'M0,140L50,70L100,0'],
  ['08:00 -, 09:00 5, 09:30 -, 10:00 10', 10, 'M50,70M100,0'],
  ['08:00 0, 09:00 0', 0, 'M0,140L100,140'],
  ['08:00 -2, 09:00 10', 10, 'M0,140L100,0'],
  ['08:00 5', 10, 'M0,70'],
  ['', 0, ''],
])('the line through "%s" up to %i', (readings, maximum, path) => {
  expect(linePath(placeReadings(points(readings), { width: 100, maximum }))).toBe(path);
});
