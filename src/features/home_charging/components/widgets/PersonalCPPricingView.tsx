import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { EvseId, PersonalTariff } from '@/backend_client';
import { Icon, TableList, Typography, useTheme } from '@/design_system';
import { useSessionPrice } from '@/features/active_session/components/useSessionPrice';
import { useGetCanUseChargingAllowanceQuery } from '@/features/subscriptions/data/SubscriptionsEndpoints';
import { ChevronLink } from '@/shared/chevron/ChevronLink';
import { DualCurrencyExchangeRate } from '@/shared/operator_formats/DualCurrencyExchangeRate';

import { personalTariffRows } from '../../data/prices/personalTariffRows';

interface Props {
  personalTariff: PersonalTariff;
  evseId: EvseId;
}

export const PersonalCPPricingView = ({ personalTariff: tariff, evseId }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const write = useSessionPrice(tariff);
  const { currentData: hasAllowance = false } = useGetCanUseChargingAllowanceQuery(evseId);
  const { id: evseTariffId, type: priceType, currencyId, operatorCountry } = tariff;
  const rows = personalTariffRows(tariff, {
    t,
    hasAllowance,
    price: write,
  });

  const title = (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: theme.spacingXS }}>
      <Icon icon="calendar" size="M" />
      <Typography bold>{t('personal-charging:pricing.title')}</Typography>
    </View>
  );
  return (
    <>
      {rows.length > 0 && (
        <TableList
          rows={[
            { header: title },
            ...rows.map((row) =>
              row.text === undefined
                ? {
                    header: (
                      <Typography type="bodySmall" bold>
                        {row.header}
                      </Typography>
                    ),
                  }
                : row,
            ),
          ]}
        />
      )}
      {(priceType === 'energy tou' || priceType === 'standard_tod') && (
        <ChevronLink
          title={t('session:start.pricing.prognosis-button')}
          style={{ alignSelf: 'flex-end' }}
          onPress={() =>
            evseTariffId &&
            navigation.navigate('PricesPrognosis', { evseId, evseTariffId, currencyId, priceType, operatorCountry })
          }
        />
      )}
      <DualCurrencyExchangeRate
        currencyId={currencyId}
        operatorCountry={operatorCountry}
        style={{ alignSelf: 'flex-end' }}
      />
    </>
  );
};
