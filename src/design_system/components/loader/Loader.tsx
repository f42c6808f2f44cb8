import { View, type ViewProps } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';

import { useTheme } from '../../theme/useTheme';
import type { LoaderType } from '../../types/LoaderType';
import { SpinnerDrawing } from './SpinnerDrawing';

type LoaderSize = 'S' | 'M' | 'L';

interface Props extends ViewProps {
  size?: LoaderSize;
  /** The theme's own kind when missing. */
  type?: LoaderType;
  color?: string;
}

const ROW_HEIGHTS: Record<LoaderSize, number> = { S: 20, M: 32, L: 44 };

const SPINNER_SIZES: Record<LoaderType, Record<LoaderSize, number>> = {
  flow: { S: 28, M: 46, L: 70 },
  bounce: { S: 14, M: 24, L: 30 },
  pulse: { S: 14, M: 24, L: 30 },
  swing: { S: 14, M: 24, L: 35 },
  chase: { S: 14, M: 24, L: 30 },
  wave: { S: 18, M: 24, L: 30 },
  circle: { S: 14, M: 24, L: 30 },
  circleFade: { S: 14, M: 24, L: 30 },
  grid: { S: 12, M: 20, L: 28 },
  fold: { S: 10, M: 18, L: 26 },
};

export const Loader = ({ size = 'S', type, color, style, ...view }: Props) => {
  const { theme } = useTheme();
  const { t } = useTranslation();
  const kind = type ?? theme.loaderType;
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('message:loading')}
      aria-busy
      {...view}
      style={[{ height: ROW_HEIGHTS[size], flexDirection: 'row', alignItems: 'center' }, style]}
    >
      <SpinnerDrawing type={kind} size={SPINNER_SIZES[kind][size]} color={color ?? theme.colorTextNormal} />
    </View>
  );
};
