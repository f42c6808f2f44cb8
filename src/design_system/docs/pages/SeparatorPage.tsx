import { Separator } from '../../components/separator/Separator';
import type { DocPageRecord } from '../DocPageRecord';

export const SeparatorPage: DocPageRecord = {
  title: 'Separator',
  blocks: [
    { text: 'Simple layout building block for achieving visual boundaries between sections.' },
    { example: () => <Separator /> },

    { heading: 'API' },
    {
      api: [
        {
          name: 'style',
          options: 'StyleProp<ViewStyle> | undefined',
          default: 'undefined',
          description: 'Applies custom styles to the Separator.',
        },
      ],
    },
  ],
};
