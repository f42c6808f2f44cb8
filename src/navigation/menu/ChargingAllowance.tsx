import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Typography, useTheme } from '@/design_system';
import { cornerRadii } from '@/design_system/components/corners/cornerRadii';
import { getRemainingAllowance } from '@/features/subscriptions/data/getRemainingAllowance';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

interface Props {
  type: 'AC' | 'DC';
  /** AC and DC have an allowance each; if not, the row of AC tells of both. */
  isChargingAllowanceSeparate: boolean;
  isChargingAllowanceDisabled: boolean;
  /** kWh */
  allowance?: number;
  usage?: number;
}

/** How much energy the subscription still covers. */
export const ChargingAllowance = ({
  type,
  isChargingAllowanceSeparate,
  isChargingAllowanceDisabled,
  allowance,
  usage,
}: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatNumber } = useNumberFormatters();
  if (allowance === undefined || usage === undefined || isChargingAllowanceDisabled) return null;
  if (type === 'DC' && !isChargingAllowanceSeparate) return null;

  const sharpTop = isChargingAllowanceSeparate && type === 'DC';
  const sharpBottom = isChargingAllowanceSeparate && type === 'AC';
  return (
    <View
      style={[
        {
          flexDirection: 'row',
          justifyContent: 'space-between',
          padding: theme.spacingXS,
          marginBottom: theme.spacingItemsGroup,
          backgroundColor: theme.color2,
        },
        cornerRadii(theme, {
          sharpTopLeftBorder: sharpTop,
          sharpTopRightBorder: sharpTop,
          sharpBottomLeftBorder: sharpBottom,
          sharpBottomRightBorder: sharpBottom,
        }),
      ]}
    >
      {isChargingAllowanceSeparate && <Typography type="bodySmall">{type}</Typography>}
      {/* Two texts, so that each finds its own direction. */}
      <View style={{ flexDirection: 'row' }}>
        <Typography type="bodySmall" bold>
          {t('units:kwh', { value: formatNumber(getRemainingAllowance(allowance, usage)) })}
        </Typography>
        <Typography type="bodySmall">
          {` ${t('subscriptionPlans:left_of')} ${t('units:kwh', { value: formatNumber(allowance) })}`}
        </Typography>
      </View>
    </View>
  );
};
