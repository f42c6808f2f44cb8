import { t } from '@/app/localisation/texts';
import type { ChargingSession, PersonalChargePointEvse, SmartChargingScheduleEntry } from '@/backend_client';

import { homeChart, type HomeChartFacts } from './homeChart';
import { sessionBadge } from './sessionBadge';
import { sessionButtons } from './sessionButtons';
import { type WatchedSession, watchSession } from './watchSession';

const at = (time: string) => new Date(`2026-03-02T${time}:00`).toISOString();
const entry = (time: string, type: SmartChargingScheduleEntry['type'], limit?: number) => ({
  timestamp: at(time),
  type,
  limit,
});
const evse = (status: string, session?: object, tariff?: object) =>
  ({ status, tariff, session: session && { id: '1', status: 'active', ...session } }) as PersonalChargePointEvse;
const finished = { status: 'finished' };
const starting = { status: 'starting' };

test.each([
  ['it is stopped', [evse('charging', {}), evse('finishing', finished)], 'ended'],
  ['the cable is pulled before the session says so', [evse('charging', {}), evse('ready', {})], 'ended'],
  ['the connection is lost', [evse('charging', {}), evse('no_connection', {}), evse('no_connection')], 'running'],
  ['it ended while the connection was lost', [evse('charging', {}), evse('no_connection'), evse('preparing')], 'ended'],
  ['it fails', [evse('charging', {}), evse('ready', { status: 'failed' }), evse('ready')], 'failed'],
  ['it expires', [evse('suspended', {}), evse('ready', { status: 'expired' })], 'failed'],
  ['it was over before the app opened', [evse('finishing', finished), evse('finishing', finished)], 'foundFinished'],
  ['another follows', [evse('charging', {}), evse('finishing', finished), evse('charging', { id: '2' })], 'running'],
  ['it waits for the charger', [evse('finishing', starting), evse('preparing', starting)], 'running'],
  ['somebody else charges next, unseen', [evse('charging', {}), evse('occupied')], 'ended'],
  ['a member charges', [evse('charging', { isOwner: false }), evse('ready')], undefined],
])('watching a session: %s', (_, history, state) => {
  expect(history.reduce<WatchedSession | undefined>(watchSession, undefined)?.state).toBe(state);
});

describe('the badge', () => {
  const waiting = [entry('20:00', 'waiting'), entry('22:00', 'charging'), entry('23:30', 'stop')];
  const window = { enabled: true, mode: 'schedule', start_time: '22:00', end_time: '06:00' };
  test.each([
    ['21:00', { smartCharging: window }, {}, 'charging-scheduled', 'Charging is scheduled to start at 22:00.'],
    [
      '23:45',
      { smartCharging: { ...window, target_charge: { min_kwh: 9 } } },
      { randomisedDelayEnabled: true },
      'charging-scheduled',
      'between 22:00 and 06:00 to add 9 kWh',
    ],
    ['21:00', {}, { randomisedDelayEnabled: true }, 'delayed-start', 'random delay of 0 seconds'],
    [
      '22:45',
      {
        // The times are left from its former mode.
        smartCharging: { ...window, mode: 'agile-octopus' },
        smartChargingSchedule: [...waiting.slice(0, 2), entry('22:30', 'waiting'), entry('23:00', 'charging')],
      },
      {},
      'charging-scheduled',
      'Charging is scheduled to start at 23:00.',
    ],
    ['23:45', { smartCharging: { ...window, mode: 'agile-octopus' } }, {}, 'charging-scheduled', 'automatically'],
    [
      '21:00',
      {
        smartCharging: { mode: 'agile-octopus', off_peak_end_time: '05:30', target_charge: { min_kwh: 8 } },
        smartChargingSchedule: waiting.slice(0, 2),
      },
      {},
      'charging-scheduled',
      'between 22:00 and 05:30 to add 8 kWh',
    ],
    [
      '21:00',
      { smartCharging: { enabled: true } },
      { randomisedDelayEnabled: true, isKeepAwakeEnabled: true },
      'delayed-start',
      /22:00 and 23:30.*kept awake/,
    ],
    [
      '22:45',
      {
        randomisedDelay: 90,
        smartCharging: { enabled: true, mode: 'agile-octopus' },
        smartChargingSchedule: [entry('22:00', 'charging'), entry('22:30', 'waiting')],
      },
      { randomisedDelayEnabled: true },
      'delayed-start',
      'The start of the charging is delayed by a random delay of 90 seconds.',
    ],
    ['22:30', {}, {}, 'charging', 'Your vehicle is charging.'],
    ['19:00', {}, {}, 'charging', 'Your vehicle is charging.'],
    ['21:00', {}, { isStopRequested: true }, 'finishing', /^$/],
  ])('at %s, %j, %j: %s', (now, session, facts, label, explanation) => {
    const charging = evse('charging', { smartChargingSchedule: waiting, ...session });
    const badge = sessionBadge({ evse: charging, isStopRequested: false, ...facts }, t, Date.parse(at(now)));
    expect(badge.label).toBe(label);
    expect(badge.explanation ?? '').toMatch(explanation);
  });
});

describe('the buttons', () => {
  const smart = { smartCharging: { enabled: true } };
  const optimised = { type: 'optimised dynamic pricing' };
  test.each([
    ['plain', evse('charging', {}), {}, 'stop'],
    ['delayed', evse('charging', {}), { randomisedDelayEnabled: true }, 'boost stop'],
    ['smart', evse('charging', smart), {}, 'boost schedule stop'],
    ['a member’s', evse('charging', smart), { isOwner: false }, 'boost stop'],
    [
      'boosted',
      evse('charging', { ...smart, smartChargingSchedule: [entry('20:00', 'boost-start')] }),
      { isBoostAttempted: true },
      'stop',
    ],
    ['being stopped', evse('charging', smart), { isStopRequested: true }, 'boost'],
    ['optimised, at the peak', evse('charging', smart, optimised), {}, 'boost stop'],
    ['optimised, off-peak', evse('charging', smart, optimised), { mayBeOffPeak: true }, 'stop'],
    ['finished', evse('finishing', finished), {}, 'boost'],
    ['finished and optimised', evse('finishing', finished, optimised), {}, ''],
    ['in the summary', evse('charging', smart), { isOnPage: false }, 'boost'],
  ])('%s', (_, where, facts, expected) => {
    const plain = {
      isOnPage: true,
      isOwner: true,
      mayBeOffPeak: false,
      isBoostAttempted: false,
      isBoostBusy: false,
      isStopRequested: false,
    };
    const shown = sessionButtons({ evse: where, session: where.session as ChargingSession, ...plain, ...facts });
    expect(
      Object.entries(shown)
        .flatMap(([name, isShown]) => (isShown ? [name] : []))
        .join(' '),
    ).toBe(expected);
  });
});

describe('the chart', () => {
  const draw = (smartChargingSchedule: SmartChargingScheduleEntry[], facts: Partial<HomeChartFacts> = {}) =>
    homeChart(
      { smartChargingSchedule, powerHistory: [], ...facts },
      (time) => time.slice(0, 5),
      Date.parse(at('15:00')),
    );

  test.each([
    ['no schedule', [], { sessionStart: at('14:03') }, '14:03 20:00 02:03'],
    ['a stop ahead', [entry('18:00', 'stop'), entry('14:00', 'charging')], {}, '14:00 16:00 18:00'],
    ['a stop behind', [entry('13:00', 'charging'), entry('14:00', 'stop')], {}, '13:00 14:00 15:00'],
    [
      'boosted',
      [entry('13:00', 'waiting'), entry('13:10', 'boost-start')],
      { powerHistory: [{ timestamp: at('13:40'), value: 7 }] },
      '13:00 13:20 13:40',
    ],
    ['ended', [entry('13:00', 'charging')], { sessionEnd: at('14:00') }, '13:00 13:30 14:00'],
    ['over at once', [entry('13:01', 'charging')], { sessionEnd: at('13:04') }, '13:01  13:04'],
    ['a time that can’t be read', [{ type: 'charging', timestamp: 'soon' } as const], {}, '15:00 15:00 15:00'],
  ])('its axis: %s', (_, schedule, facts, labels) => {
    const { startTime, midTime, endTime } = draw(schedule, facts).formattedTime;
    expect(`${startTime} ${midTime} ${endTime}`).toBe(labels);
  });

  test('equal neighbours are one bar, which keeps its height up to the stop; a lone boost gets an end', () => {
    const schedule = [entry('20:00', 'charging', 7), entry('21:00', 'charging', 7), entry('22:00', 'stop', 0)];
    expect(draw(schedule).smartChargingSchedule).toEqual([entry('20:00', 'charging', 7), entry('22:00', 'stop', 7)]);
    expect(draw([entry('09:00', 'boost-start')]).smartChargingSchedule.at(-1)).toEqual(entry('21:00', 'stop'));
  });
});
