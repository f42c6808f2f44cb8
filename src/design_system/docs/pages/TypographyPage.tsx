import { Typography } from '../../components/typography/Typography';
import type { DocPageRecord } from '../DocPageRecord';
import { flagRow, styleRow } from './propRows';

const Types = () => (
  <>
    <Typography type="h1">H1 Typography</Typography>
    <Typography type="h2">H2 Typography</Typography>
    <Typography type="bodyBig">Body Big Typography</Typography>
    <Typography type="bodySmall">Body Small Typography</Typography>
    <Typography type="tiny">Tiny Typography</Typography>
    <Typography type="miniature">Miniature Typography</Typography>
    <Typography type="controlLarge">Control Large Typography</Typography>
    <Typography type="controlSmall">Control Small Typography</Typography>
  </>
);

const Customized = () => (
  <>
    <Typography bold>Typography bold</Typography>
    <Typography underline>Typograpgy underlined</Typography>
    <Typography style={{ textAlign: 'center' }}>Typography with custom styles</Typography>
  </>
);

export const TypographyPage: DocPageRecord = {
  title: 'Typography',
  blocks: [
    { text: 'Basic text component with multiple variations and styling options.' },

    { heading: 'Types' },
    { text: 'All text types in the Design System are available through the Typography component.', gap: 's' },
    { example: Types },

    { heading: 'Customization' },
    {
      text: 'There are predefined options to add bold or underlined styles to Typography. Additionally, style objects can be applied for custom scenarios.',
      gap: 's',
    },
    { example: Customized },

    { heading: 'API' },
    {
      api: [
        {
          name: 'type',
          options: "'h1' | 'h2' | 'bodyBig' | 'bodySmall' | 'tiny' | 'miniature' | 'controlLarge' | 'controlSmall'",
          default: "'bodyBig'",
          description: 'Defines the Typography type.',
        },
        flagRow('bold', 'Makes the text bold.'),
        flagRow('underline', 'Makes the text underlined.'),
        styleRow('Applies custom styles to the text.', 'TextStyle'),
      ],
    },
  ],
};
