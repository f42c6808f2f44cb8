import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { UserSubscription } from '@/backend_client';
import { Checkbox, Typography, useTheme } from '@/design_system';
import { DualCurrencyExchangeRate } from '@/shared/operator_formats/DualCurrencyExchangeRate';

import { Row } from '../Row';
import { Rows } from '../Rows';
import { useAmounts } from '../useAmounts';

export type FeeFilters = Record<'paid' | 'due', boolean>;

interface Props {
  userSubscription: UserSubscription;
  filters: FeeFilters;
  onChange: (filters: FeeFilters) => void;
}

export const ChargingFeesHeader = ({ userSubscription: { plan, fees }, filters, onChange }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { inline, stacked } = useAmounts(plan);
  const { total = 0, paid = 0, due = 0 } = fees?.chargingFeeAmount ?? {};
  const tile = (amount: number, caption: string) => (
    <Row isTile size="M" reverseTitle title={stacked(amount)} description={caption} />
  );

  return (
    <View style={{ gap: theme.spacingXS }}>
      <Rows>
        <Row
          size="M"
          icon="coins"
          title={t(due > 0 ? 'subscriptionPlans:charging_fees_total' : 'subscriptionPlans:charging_fees')}
          value={due > 0 ? inline(total) : undefined}
        />
        <Rows direction="row" sharpBorder>
          {due > 0 && tile(paid, t('subscriptionPlans:paid'))}
          {due > 0 && tile(due, t('subscriptionPlans:due'))}
          {due <= 0 && tile(total, t('subscriptionPlans:total_current_billing'))}
        </Rows>
      </Rows>
      <DualCurrencyExchangeRate currencyId={plan.currencyId} operatorCountry={plan.operatorCountry} />
      <Typography type="h2" style={{ marginTop: theme.spacingXS }}>
        {t('subscriptionPlans:charging_fees_history_title')}
      </Typography>
      <View style={{ flexDirection: 'row' }}>
        {(['paid', 'due'] as const).map((filter) => (
          <View key={filter} style={{ flex: 1 }}>
            <Checkbox
              label={t(`subscriptionPlans:${filter}`)}
              checked={filters[filter]}
              onPress={(checked) => onChange({ ...filters, [filter]: checked })}
            />
          </View>
        ))}
      </View>
    </View>
  );
};
