import { View } from 'react-native';

import { Skeleton } from '../../components/skeleton/Skeleton';
import { useTheme } from '../../theme/useTheme';
import type { DocPageRecord } from '../DocPageRecord';

const Widths = () => {
  const { theme } = useTheme();
  return (
    <View style={{ gap: theme.spacingL }}>
      <Skeleton height={100} />
      <Skeleton height={100} width={200} />
    </View>
  );
};

const WithSquare = () => {
  const { theme } = useTheme();
  return (
    <Skeleton height={100} width={200}>
      <View
        style={{
          position: 'absolute',
          top: 10,
          start: 10,
          width: 30,
          height: 30,
          backgroundColor: theme.color3,
          borderRadius: theme.roundnessBorderRadius,
        }}
      />
    </Skeleton>
  );
};

export const SkeletonPage: DocPageRecord = {
  title: 'Skeleton',
  blocks: [
    { text: 'Skeletons are used to show a placeholder for content that is loading.' },

    { heading: 'Width' },
    { text: 'It can streth to full width or have a fixed width.', gap: 's' },
    { showcase: Widths },
    {
      snippet: `
import { Skeleton } from '@/design_system';

<Skeleton height={100} style={{ marginBottom: theme.spacingL }} />
<Skeleton height={100} width={200} />`,
      gap: 's',
    },

    { heading: 'Children' },
    { text: 'It can contain any content.', gap: 's' },
    { showcase: WithSquare },
    {
      snippet: `
import { Skeleton } from '@/design_system';

<Skeleton height={100} width={200}>
  <View
    style={{
      position: 'absolute',
      top: 10,
      start: 10,
      width: 30,
      height: 30,
      backgroundColor: theme.color3,
      borderRadius: theme.roundnessBorderRadius,
    }}
  />
</Skeleton>`,
      gap: 's',
    },

    { heading: 'API' },
    {
      api: [
        { name: 'height', options: 'number', description: 'Height of the skeleton.' },
        { name: 'width', options: 'number', default: 'full width', description: 'Width of the skeleton.' },
        {
          name: 'borderRadius',
          options: 'number',
          default: 'theme.roundnessBorderRadius',
          description: 'Border radios of the container.',
        },
        { name: 'style', options: 'StylePropsType', description: 'Custom styling for the container.' },
        { name: 'children', options: 'ReactNode', description: 'Content of the skeleton.' },
      ],
    },
  ],
};
