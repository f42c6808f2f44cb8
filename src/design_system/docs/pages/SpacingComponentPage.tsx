/*
 * Builds the documentation record for the vertical spacing component. Since spacing has nothing to
 * see by itself, the live samples place it in a coloured box whose height comes from the spacing
 * alone.
 */
import { View } from 'react-native';

import { SpacingComponent } from '../../components/spacing_component/SpacingComponent';
import { Spacing } from '../../theme/Spacing';
import { useTheme } from '../../theme/useTheme';
import type { DocPageRecord } from '../DocPageRecord';

/**
 * Leaving size out passes undefined on, so the component picks its own default, listed as XS in
 * the table. The hook runs while Box renders, which keeps the colour tied to the active theme.
 */
const Box = ({ size }: { size?: Spacing }) => (
  <View style={{ backgroundColor: useTheme().theme.colorDanger }}>
    <SpacingComponent size={size} />
  </View>
);

/**
 * The options text is built from Object.values(Spacing) at module load, so a size added there
 * shows up in the table without an edit here.
 */
export const SpacingComponentPage: DocPageRecord = {
  title: 'SpacingComponent',
  blocks: [
    {
      text: 'Component used for adding vertical spacing between elements in on the screen. It can be used as a self-closing tag or to wrap other components effectively adding space on both vertical sides.',
    },

    { heading: 'Default size' },
    { showcase: () => <Box /> },

    { heading: 'L size' },
    { showcase: () => <Box size={Spacing.L} /> },
    {
      snippet: `
import { Spacing } from '@/design_system/theme/Spacing';

const Example = () => (
  <SpacingComponent size={Spacing.M}>
    <Typography>Some text</Typography>
  </SpacingComponent>
);`,
    },

    {
      api: [
        {
          name: 'size',
          options: Object.values(Spacing).join(','),
          default: 'XS',
          description: 'Defines the size of the spacing, matches the predefined theme spacing sizes.',
        },
        { name: 'children', options: 'ReactNode', description: 'Content to add spacing on both vertical sides.' },
      ],
    },
  ],
};
