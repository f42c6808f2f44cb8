import { Battery } from '../../components/battery/Battery';
import type { DocPageRecord } from '../DocPageRecord';

export const BatteryPage: DocPageRecord = {
  title: 'Battery',
  blocks: [
    { text: 'A visual representation of a chargeable battery.' },

    { heading: 'Charge Percentage' },
    { text: 'The component shows the percentage that it is given, and marks the inner segment that is being charged.' },
    { example: () => <Battery chargePercentage={59} /> },

    { heading: 'Infinite Charging' },
    {
      text: 'Without a percentage the battery charges endlessly, for cases where charging happens but nobody knows how far it has come.',
    },
    { example: () => <Battery /> },

    { heading: 'API' },
    {
      api: [
        { name: 'chargePercentage', options: 'number', description: 'The charged percentage of the battery.' },
        {
          name: 'sharpBorder',
          options: 'boolean',
          description: 'When true, the element loses its default corner rounding.',
        },
        { name: 'all View props', description: "The battery's outer element accepts every prop of View." },
      ],
    },
  ],
};
