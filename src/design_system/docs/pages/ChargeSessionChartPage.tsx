/*
 * Documents the charging chart with two live samples, one of public and one of home charging.
 * Compact pairs of time and value are expanded into the records the chart takes: readings get Date
 * objects, schedule entries keep their timestamp as a string. The constants must stand above the
 * page record, since its usage text is built from the readings while the module loads. The home
 * schedule is spelled out a second time in that text, so the two have to be edited together.
 */
import { ChargeSessionChart } from '../../components/charge_session_chart/ChargeSessionChart';
import { ChargeSessionType } from '../../components/charge_session_chart/ChargeSessionType';
import type { ChartPoint } from '../../components/chart_maths/ChartPoint';
import type { SmartChargingScheduleEntry } from '../../components/chart_maths/SmartChargingScheduleEntry';
import type { DocPageRecord } from '../DocPageRecord';
import { valueSource } from '../source/exampleSource';

/**
 * Puts each time on one fixed day: ['20:10', 4] becomes a Date for 20:10 on that day with the
 * value 4. The string has no offset, so it is read as local time and the hours stay as written
 * whatever the zone of the device. The time is appended as it stands, so hours need two digits;
 * seconds are optional.
 */
const readings = (...readingsOfTheDay: readonly (readonly [time: string, value: number])[]): ChartPoint[] =>
  readingsOfTheDay.map(([time, value]) => ({ time: new Date(`2022-09-12T${time}`), value }));

/**
 * Uses the same day as the readings, so that both fall on one time span. Typing the last parameter
 * by the entry's own type lets the compiler reject a misspelt kind.
 */
const limit = (time: string, kilowatts: number, type: SmartChargingScheduleEntry['type']) => ({
  timestamp: `2022-09-12T${time}`,
  limit: kilowatts,
  type,
});

/**
 * The values stand at 8 at both 23:00 and 23:27:59 and reach 0 at 23:30, so the fall takes 121
 * seconds and not the whole half hour.
 */
const PUBLIC_POWER = readings(
  ['20:00', 0],
  ['20:01', 0],
  ['20:02', 0],
  ['20:10', 4],
  ['20:45', 2],
  ['20:50', 8],
  ['21:00', 9],
  ['21:30', 3],
  ['21:39', 5],
  ['22:00', 5],
  ['22:05', 2],
  ['22:19', 5],
  ['22:35', 2],
  ['23:00', 8],
  ['23:27:59', 8],
  ['23:30', 0],
);
const HOME_POWER = readings(
  ['08:20', 3],
  ['08:40', 5],
  ['09:00', 0],
  ['10:20', 0],
  ['10:30', 5],
  ['11:00', 2],
  ['11:30', 5],
  ['12:00', 3],
  ['12:30', 7],
  ['13:00', 4],
  ['13:20', 0],
);
/**
 * Begins at 08:20 and ends at 13:20, like the home readings, so both cover the same span. The
 * readings follow it: 3 and 5 stay under the first limit of 6, and the value is 0 at 09:00, where
 * charging stops with a limit of 0.
 */
const HOME_SCHEDULE = [
  limit('08:20', 6, 'charging'),
  limit('09:00', 0, 'stop'),
  limit('10:20', 6, 'charging'),
  limit('11:30', 0, 'stop'),
  limit('12:00', 11, 'charging'),
  limit('13:20', 4, 'stop'),
];
/**
 * Fixed label text that is not computed from the readings. The start and end match the first and
 * last entries of the home data, and the usage text repeats the three values by hand.
 */
const TIMES = { startTime: '8:20 AM', midTime: '10:20 AM', endTime: '1:20 PM' };

export const ChargeSessionChartPage: DocPageRecord = {
  title: 'ChargeSessionChart',
  blocks: [
    { text: 'A chart that is used for different charging scenarios.' },

    { heading: 'Public Charging Chart' },
    {
      text: 'The chart shows the values of the power history over the period of their timestamps. The values must be in kW.',
      gap: 's',
    },
    {
      showcase: () => (
        <ChargeSessionChart
          type={ChargeSessionType.Public}
          metrics="kW"
          formattedTime={TIMES}
          powerHistory={PUBLIC_POWER}
        />
      ),
    },
    {
      snippet: `
const powerHistory = ${valueSource(PUBLIC_POWER)};

<ChargeSessionChart
  type="public"
  formattedTime={{ startTime: '8:20 AM', midTime: '10:20 AM', endTime: '1:20 PM' }}
  powerHistory={powerHistory}
/>`,
    },

    { heading: 'Home Charging Chart' },
    {
      text: 'The power history is drawn on top of the areas of the smart-charging schedule. The values of both must be in kW.',
      gap: 's',
    },
    {
      showcase: () => (
        <ChargeSessionChart
          type={ChargeSessionType.Home}
          metrics="kW"
          formattedTime={TIMES}
          smartChargingSchedule={HOME_SCHEDULE}
          powerHistory={HOME_POWER}
        />
      ),
    },
    {
      snippet: `
import { SmartChargingScheduleTypeEnum } from '@/backend_client';
import { ChargeSessionChart } from '@/design_system';

const { Charging, Stop } = SmartChargingScheduleTypeEnum;

const smartChargingSchedule = [
  { timestamp: '2022-09-12T08:20', limit: 6, type: Charging },
  { timestamp: '2022-09-12T09:00', limit: 0, type: Stop },
  { timestamp: '2022-09-12T10:20', limit: 6, type: Charging },
  { timestamp: '2022-09-12T11:30', limit: 0, type: Stop },
  { timestamp: '2022-09-12T12:00', limit: 11, type: Charging },
  { timestamp: '2022-09-12T13:20', limit: 4, type: Stop },
];

const powerHistory = ${valueSource(HOME_POWER)};

<ChargeSessionChart
  type="home"
  metrics="kW"
  formattedTime={{ startTime: '8:20 AM', midTime: '10:20 AM', endTime: '1:20 PM' }}
  smartChargingSchedule={smartChargingSchedule}
  powerHistory={powerHistory}
/>`,
    },

    { heading: 'API' },
    {
      api: [
        {
          name: 'powerHistory',
          options: '{\n  time: Date | null;\n  value: number | null;\n}[]',
          description: 'Every power item with its time that the chart draws. The values are in kW.',
        },
        {
          name: 'smartChargingSchedule',
          options: '{\n  timestamp: string;\n  limit: number;\n  type: SmartChargingScheduleTypeEnum;\n}[]',
          default: '[]',
          description: 'The items that form the schedule area under the power lines. The values are in kW.',
        },
        { name: 'type', options: "'home' | 'public'", default: "'public'", description: 'The kind of chart.' },
        {
          name: 'formattedTime',
          options: '{\n  startTime: string;\n  midTime: string;\n  endTime: string;\n}',
          description: 'The formatted time labels of the chart.',
        },
        { name: 'metrics', options: 'string', default: "'-'", description: 'The unit text of the values (kW, W).' },
        { name: 'all View props', description: "The chart's wrapper accepts every prop of View." },
      ],
    },
  ],
};
