import type { StyleProp, TextStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Typography } from '@/design_system';

import { type PriceOrigin, useDualCurrencyExchangeRate } from './useDualCurrencyExchangeRate';

/** Names the fixed rate wherever prices stand in two currencies. */
export const DualCurrencyExchangeRate = ({ style, ...origin }: PriceOrigin & { style?: StyleProp<TextStyle> }) => {
  const { t } = useTranslation();
  const { shouldShowDualCurrencyExchangeRate } = useDualCurrencyExchangeRate(origin);
  if (!shouldShowDualCurrencyExchangeRate) return null;
  return (
    <Typography type="controlSmall" style={style}>
      {t('common:dual-currency-exchange-rate-eur-bgn')}
    </Typography>
  );
};
