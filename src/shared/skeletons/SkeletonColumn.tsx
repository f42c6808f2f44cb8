import { View } from 'react-native';

import { Skeleton, useTheme } from '@/design_system';

type Spacing = 'spacingXS' | 'spacingS' | 'spacingM' | 'spacingL';

export interface SkeletonBlock {
  height: number;
  /** The room above it: a token of the theme, or points. */
  above?: Spacing | number;
  borderRadius?: number;
}

/** Blocks as wide as the screen, one below the other. */
export const SkeletonColumn = ({ blocks }: { blocks: readonly SkeletonBlock[] }) => {
  const { theme } = useTheme();
  return (
    <View accessible accessibilityRole="progressbar" accessibilityState={{ busy: true }}>
      {blocks.map(({ height, above = 0, borderRadius }, index) => (
        <Skeleton
          // The column never changes.
          key={index}
          {...{ height, borderRadius }}
          style={{ marginTop: typeof above === 'number' ? above : theme[above] }}
        />
      ))}
    </View>
  );
};
