/*
 * Builds the documentation record for the pricing periods chart: a heading, a description, one
 * live example and a table of props. The example feeds fixed sample periods to the chart, while
 * the price and time labels go in separately as finished strings, so nothing on this page derives
 * the labels from the data.
 */
import { PricingPeriodsChart } from '../../components/pricing_periods_chart/PricingPeriodsChart';
import type { DocPageRecord } from '../DocPageRecord';

/**
 * The gaps between samples are uneven on purpose of the data shape: 1, 1, 8, 35 and 5 minutes. The
 * strings carry no zone, so JavaScript reads them as local time.
 */
const PERIODS = [
  { time: new Date('2022-09-12T20:00'), value: 0.78 },
  { time: new Date('2022-09-12T20:01'), value: 0.34 },
  { time: new Date('2022-09-12T20:02'), value: 0.65 },
  { time: new Date('2022-09-12T20:10'), value: 1.34 },
  { time: new Date('2022-09-12T20:45'), value: 1.5 },
  { time: new Date('2022-09-12T20:50'), value: 2.6 },
];

export const PricingPeriodsChartPage: DocPageRecord = {
  title: 'PricingPeriodsChart',
  blocks: [
    { heading: 'Pricing Periods Chart' },
    { text: 'Displays the pricing for the periods of their corresponding timestamps', gap: 's' },
    {
      // maxPrice has to agree with two other places: it equals the largest sample, the 2.6 at
      // 20:50, and its label is '$2.60'. Change all three together.
      example: () => (
        <PricingPeriodsChart
          maxPrice={2.6}
          formattedPrice={{ maxPrice: '$2.60', averagePrice: '$0.76' }}
          formattedTime={{ startTime: '8:20 AM', midTime: '10:20 AM', endTime: '1:20 PM' }}
          pricingPeriods={PERIODS}
        />
      ),
    },

    { heading: 'API' },
    {
      api: [
        {
          name: 'pricingPeriods',
          options: '\n{\n\ttime: Date | null;\n\tvalue: number | null;\n}[]\n\t\t\t',
          description:
            'Contains all items for pricing periods with their respective timestamps, that should be rendered on the chart.',
        },
        { name: 'maxPrice', options: 'number', description: 'The maximum price required for rendering the chart.' },
        {
          name: 'formattedPrice',
          options: '{maxPrice: string, averagePrice: string}',
          description: 'Defines the formatted price of the charging chart.',
        },
        {
          name: 'formattedTime',
          options: '{startTime: string, midTime: string, endTime: string}',
          description: 'Defines the formatted time of the charging chart.',
        },
        { name: 'all View props', description: 'The PricingPeriodsChart wrapper element supports all View props.' },
      ],
    },
  ],
};
