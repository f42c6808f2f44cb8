import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { TopUpStatus } from '@/backend_client';
import { Alert, Button, Icon, Item, ItemsGroup, useTheme } from '@/design_system';
import { ChevronLink } from '@/shared/chevron/ChevronLink';
import { DualPriceFormatTypeEnum } from '@/shared/formatting/dualPriceFormatters';
import { DualCurrencyExchangeRate } from '@/shared/operator_formats/DualCurrencyExchangeRate';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';
import { useUserBalance } from '@/shared/operator_formats/useUserBalance';

import { usePaymentMethods } from '../../data/methods/usePaymentMethods';
import { topUpOffers } from '../../data/wallet/walletRules';
import { MyBalanceTestIds } from '../testIds';

/** The balance, with the buttons to top it up. */
export const BalanceHeader = ({ status }: { status: TopUpStatus | undefined }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  const { dualStackedFormattedAmount, currencyId, operatorCountry } = useUserBalance() ?? {};
  const { paymentSettings } = usePaymentMethods();
  const { hasPackages, externalPage, hasAutoTopUp } = topUpOffers(status, paymentSettings?.paymentProcessor);
  const automatic = status?.autoTopUpPackage;

  const topUp = () => {
    if (hasPackages) navigation.navigate('TopUpBalance');
    else if (externalPage) navigation.navigate('ExternalTopUpBalance', { url: externalPage });
  };

  return (
    <>
      <ItemsGroup rowGap={1}>
        <Item
          size="L"
          sharpBorder
          isUnbroken
          title={dualStackedFormattedAmount}
          description={t('wallet:balance-label')}
          leftElement={<Icon icon="coins" size="M" />}
          rightElement={
            (hasPackages || externalPage) && (
              <Button size="M" leftIcon="plus" onPress={topUp} testID={MyBalanceTestIds.AddTopUpButton}>
                {t('top-up-package:top_up_button')}
              </Button>
            )
          }
          testID={MyBalanceTestIds.CurrentBalanceSection}
        />
        {hasAutoTopUp && (
          <Item
            size="L"
            sharpBorder
            title={
              automatic
                ? formatDualCurrencyPrice({
                    amount: automatic.price + (automatic.bonus ?? 0),
                    // The automatic top-up may have been switched on in a country with another currency.
                    currencyId: automatic.currencyId ?? currencyId,
                    operatorCountry,
                    options: { formatType: DualPriceFormatTypeEnum.Stacked },
                  })
                : t('top-up-package:auto_top_up_off')
            }
            description={t('top-up-package:title_auto')}
            leftElement={<Icon icon="coins" size="M" iconColor={automatic ? theme.colorSuccess : theme.colorDanger} />}
            rightElement={
              <ChevronLink
                size="M"
                title={t('top-up-package:settings_button')}
                onPress={() => navigation.navigate('AutoTopUp')}
              />
            }
            testID={MyBalanceTestIds.AutoTopUpSection}
          />
        )}
      </ItemsGroup>
      <DualCurrencyExchangeRate currencyId={currencyId} operatorCountry={operatorCountry} />
      {hasAutoTopUp && !automatic && (
        <Alert title={t('top-up-package:enable_auto_top_up')} onPress={() => navigation.navigate('AutoTopUp')} />
      )}
    </>
  );
};
