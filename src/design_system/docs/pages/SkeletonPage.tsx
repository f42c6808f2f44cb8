/*
 * Builds the documentation record for the skeleton placeholder, showing its width behaviour and
 * its use as a container. The samples take theme values from the argument of the example function,
 * so they need neither a hook nor a wrapper component.
 */
import { View } from 'react-native';

import { Skeleton } from '../../components/skeleton/Skeleton';
import type { DocPageRecord } from '../DocPageRecord';

export const SkeletonPage: DocPageRecord = {
  title: 'Skeleton',
  blocks: [
    { text: 'Skeletons are used to show a placeholder for content that is loading.' },

    { heading: 'Width' },
    { text: 'It can streth to full width or have a fixed width.', gap: 's' },
    {
      // The first skeleton omits width and so takes the full width, the default listed in the
      // table below; the second is fixed at 200. The margin sits on the first one alone, so it
      // separates the two.
      example: ({ spacingL }) => (
        <>
          <Skeleton height={100} style={{ marginBottom: spacingL }} />
          <Skeleton height={100} width={200} />
        </>
      ),
      layout: 'dense stack',
      gap: 's',
    },

    { heading: 'Children' },
    { text: 'It can contain any content.', gap: 's' },
    {
      // The child is placed absolutely, 10 from the top and 10 from the start edge. At 30 by 30 it
      // covers 10 to 40 in both directions, well within the 200 by 100 skeleton. Using start
      // rather than left makes it follow the reading direction.
      example: ({ color3, roundnessBorderRadius }) => (
        <Skeleton height={100} width={200}>
          <View
            style={{
              position: 'absolute',
              top: 10,
              start: 10,
              width: 30,
              height: 30,
              backgroundColor: color3,
              borderRadius: roundnessBorderRadius,
            }}
          />
        </Skeleton>
      ),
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
