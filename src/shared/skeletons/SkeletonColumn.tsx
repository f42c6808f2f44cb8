import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Skeleton, useTheme } from '@/design_system';

type Spacing = 'spacingXS' | 'spacingS' | 'spacingM' | 'spacingL';

export interface SkeletonBlock {
  height: number;
  /** The room above the block: a token of the theme, or points. */
  above?: Spacing | number;
  borderRadius?: number;
}

/** Blocks as wide as the screen, one below the other. */
export const SkeletonColumn = ({ blocks }: { blocks: readonly SkeletonBlock[] }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View accessible accessibilityRole="progressbar" aria-label={t('message:loading')} aria-busy>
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
