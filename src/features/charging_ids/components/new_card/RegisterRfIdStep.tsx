import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Separator, Typography, useTheme } from '@/design_system';

interface Props {
  step: '1' | '1-no-qr' | '2' | '3';
  showSeparator?: boolean;
}

export const RegisterRfIdStep = ({ step, showSeparator = true }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View style={{ gap: theme.spacingXS }}>
      <Typography type="h1">{`${Number.parseInt(step, 10)}. ${t(`rfids:register.${step}.title`)}`}</Typography>
      <Typography>{t(`rfids:register.${step}.descr`)}</Typography>
      {showSeparator && <Separator style={{ marginTop: theme.spacingXS }} />}
    </View>
  );
};
