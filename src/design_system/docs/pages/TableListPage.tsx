/*
 * Builds the documentation record for the table list, with one live sample fed by fixed rows and a
 * table of props. The rows hold finished display texts, so the page does no formatting.
 */
import { TableList, type TableListEntry } from '../../components/table_list/TableList';
import type { DocPageRecord } from '../DocPageRecord';

/**
 * Five rows use the plain look and the last sets styles for the row, its header and its text.
 * Header and text share a paddingBottom of 20, so change both to keep them equal. The colours are
 * literals and do not follow the theme.
 */
const ROWS: TableListEntry[] = [
  { header: 'Session starts', text: 'Today, 14:56' },
  { header: 'Charging duration', text: '58"28’' },
  { header: 'Energy', text: '6.63 kWh' },
  { header: 'Charging fee', text: 'FREE' },
  { header: 'Excess parking duration', text: '11”12’' },
  {
    header: 'TOTAL',
    text: 'FREE',
    style: { backgroundColor: 'blue' },
    headerStyle: { paddingBottom: 20 },
    textStyle: { paddingBottom: 20, color: 'red' },
  },
];

export const TableListPage: DocPageRecord = {
  title: 'TableList',
  blocks: [
    { text: 'A list of rows with headers and text, that resamble a horizontal table.' },
    { example: () => <TableList rows={ROWS} /> },

    { heading: 'API' },
    {
      api: [
        {
          name: 'rows',
          options:
            '{ header: string; text?: string; style: StyleProp<ViewStyle>; textStyle: StyleProp<TextStyle>; headerStyle: StyleProp<TextStyle> }[]',
          description: 'List of header-text pairs for each TableList row.',
        },
        { name: 'all View props', description: 'The TableList wrapper element supports all View props.' },
      ],
    },
  ],
};
