import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { operatingSystem } from '@/platform/device/operatingSystem';

import { useTheme } from '../../theme/useTheme';
import type { ShowcaseLayout } from '../DocPageRecord';

interface Props {
  children?: ReactNode;
  layout?: ShowcaseLayout;
  shrinkWidthOnWeb?: boolean;
  style?: StyleProp<ViewStyle>;
}

const ROW: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' };

export const Showcase = ({ children, layout = 'stack', shrinkWidthOnWeb = true, style }: Props) => {
  const { theme } = useTheme();
  const layouts: Record<ShowcaseLayout, ViewStyle> = {
    stack: { gap: theme.spacingS },
    'tight stack': { gap: theme.spacingXS },
    'dense stack': {},
    start: { gap: theme.spacingS, alignItems: 'flex-start' },
    'wide row': { ...ROW, gap: theme.spacingM },
    row: { ...ROW, gap: theme.spacingXS },
    'tight row': ROW,
  };
  return (
    <View
      style={[
        { padding: theme.spacingXS, marginBottom: theme.spacingS },
        shrinkWidthOnWeb && operatingSystem === 'web' && { maxWidth: 500 },
        layouts[layout],
        style,
      ]}
    >
      {children}
    </View>
  );
};
