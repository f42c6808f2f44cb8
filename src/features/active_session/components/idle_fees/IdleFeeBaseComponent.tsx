import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { legibleOn, Typography, useTheme } from '@/design_system';
import { themedStyles } from '@/design_system/theme/themedStyles';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import { GraceBar } from './GraceBar';

interface Props {
  title: string;
  titleColor: string;
  description: string;
  progressBar?: ComponentProps<typeof GraceBar>;
  durationInMinutes: number;
  amount: string;
  /** Shown in place of the duration. */
  billableCustomElement?: ReactNode;
}

export const IdleFeeBaseComponent = ({
  title,
  titleColor,
  description,
  progressBar,
  durationInMinutes,
  amount,
  billableCustomElement,
}: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatSeconds } = useNumberFormatters();
  const look = styles(theme);
  return (
    <View style={look.box}>
      <Typography type="h2" style={{ color: legibleOn(theme.color1, titleColor) }}>
        {title}
      </Typography>
      <Typography type="bodySmall">{description}</Typography>
      {progressBar && <GraceBar {...progressBar} />}
      <View style={look.sums}>
        {billableCustomElement ?? (
          <Typography type="bodySmall" bold>
            {`${t('session:running.duration')} ${formatSeconds(durationInMinutes * 60)}`}
          </Typography>
        )}
        <Typography type="bodySmall" bold>
          {t('session:summary.idle-fees.in-progress-amount', { feeAmount: amount })}
        </Typography>
      </View>
    </View>
  );
};

const styles = themedStyles((theme) => ({
  box: {
    gap: theme.spacingXS,
    padding: theme.spacingS,
    borderRadius: theme.roundnessBorderRadius,
    backgroundColor: theme.color1,
  },
  sums: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: theme.spacingS },
}));
