/*
 * Builds the documentation record for the separator: a description, one sample without props and a
 * table whose single row comes from the shared styleRow helper.
 */
import { Separator } from '../../components/separator/Separator';
import type { DocPageRecord } from '../DocPageRecord';
import { styleRow } from './propRows';

export const SeparatorPage: DocPageRecord = {
  title: 'Separator',
  blocks: [
    { text: 'Simple layout building block for achieving visual boundaries between sections.' },
    { example: () => <Separator /> },

    { heading: 'API' },
    {
      api: [styleRow('Applies custom styles to the Separator.')],
    },
  ],
};
