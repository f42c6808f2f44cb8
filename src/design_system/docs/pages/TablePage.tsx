/*
 * Builds the documentation record for the table, passing fixed headers and rows to one live sample
 * and listing the props below it.
 */
import { Table } from '../../components/table/Table';
import type { DocPageRecord } from '../DocPageRecord';

/**
 * The position of a header decides which cells belong to it: index 2 is 'kW Price', so '$0,15' in
 * the January row falls under it.
 */
const HEADERS = ['Month', 'Energy', 'kW Price', 'TOTAL'];
/**
 * Each row has four cells to match the four headers; adding a column means extending HEADERS and
 * both rows at the same index.
 */
const ROWS = [
  ['January', '340.45 kW', '$0,15', '$52.00'],
  ['February', '120.45 kW', '$0,16', '$16.04'],
];

export const TablePage: DocPageRecord = {
  title: 'Table',
  blocks: [
    { text: 'A classic table component.' },

    { heading: 'Headers and Rows' },
    {
      text: 'The Table component receives an array of headers and array of rows, which are then internally arranged into the table layout.',
      gap: 's',
    },
    { example: () => <Table headers={HEADERS} rows={ROWS} /> },

    { heading: 'API' },
    {
      api: [
        { name: 'headers', options: 'string[]', description: 'Defines the table headers.' },
        {
          name: 'rows',
          options: 'string[][]',
          description:
            'Sets data for the table rows, where the array index of each text matches the one of the respective header.',
        },
        { name: 'all View props', description: 'The Table wrapper element supports all View props.' },
      ],
    },
  ],
};
