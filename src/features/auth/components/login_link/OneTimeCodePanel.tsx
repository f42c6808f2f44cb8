import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Typography, useTheme } from '@/design_system';
import { hexToRgba } from '@/design_system/components/map_markers/hexToRgba';
import { LoadingOverlay } from '@/shared/loading_overlay/LoadingOverlay';

import { CodeInput } from '../code_input/CodeInput';

interface Props extends Omit<ComponentProps<typeof CodeInput>, 'cellCount' | 'style'> {
  /** A code is being tried. */
  isLoading: boolean;
}

export const OneTimeCodePanel = ({ isLoading, ...codeInput }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View
      style={{
        padding: theme.spacingS,
        gap: theme.spacingS,
        overflow: 'hidden',
        borderRadius: theme.roundnessBorderRadius,
        backgroundColor: hexToRgba(theme.color1, 0.85),
      }}
    >
      <Typography type="h2" textAlign="center">
        {t('login:enterOtpCode.title')}
      </Typography>
      <CodeInput {...codeInput} cellCount={6} style={{ width: '90%' }} />
      <Typography type="bodySmall" textAlign="center">
        {t('login:enterOtpCode.description')}
      </Typography>
      {isLoading && <LoadingOverlay />}
    </View>
  );
};
