import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { TopUpPackage } from '@/backend_client';
import { Alert, Button, Icon, Item, SelectBox, Typography, useTheme } from '@/design_system';
import { DualPriceFormatTypeEnum } from '@/shared/formatting/dualPriceFormatters';
import { DualCurrencyExchangeRate } from '@/shared/operator_formats/DualCurrencyExchangeRate';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';
import { useUserBalance } from '@/shared/operator_formats/useUserBalance';

import { useGetTopUpStatusQuery } from '../../data/wallet/TopUpEndpoints';

export const PackagesType = Object.freeze({ TopUp: 'TopUp', AutoTopUp: 'AutoTopUp' } as const);
export type PackagesType = (typeof PackagesType)[keyof typeof PackagesType];

interface Props {
  topUpPackages: TopUpPackage[] | undefined;
  packagesType: PackagesType;
  selectedAutoTopUpId?: TopUpPackage['id'];
  onPackageSelection: (chosen: TopUpPackage) => void;
  testID?: string;
}

/** The operator's packages of credit, the cheapest first. */
export const PackageSelection = ({
  topUpPackages = [],
  packagesType,
  selectedAutoTopUpId,
  onPackageSelection,
  testID,
}: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatDualCurrencyPrice } = useDualPriceFormatter();
  const { data: status, isLoading } = useGetTopUpStatusQuery();
  const { currencyId: walletCurrencyId, operatorCountry } = useUserBalance() ?? {};
  if (isLoading) return null;
  const isAutomatic = packagesType === PackagesType.AutoTopUp;
  const isOffered = isAutomatic ? status?.autoTopUpEnabled : status?.topUpEnabled;
  if (!isOffered || topUpPackages.length === 0) return <Alert title={t('top-up-package:no_packages')} />;

  const rowOf = (offered: TopUpPackage) => {
    const { id, price, bonus, currencyId } = offered;
    const write = (amount: number, formatType: DualPriceFormatTypeEnum) =>
      formatDualCurrencyPrice({ amount, currencyId, operatorCountry, options: { formatType } });
    const row = {
      title: write(price, DualPriceFormatTypeEnum.Stacked),
      description: bonus ? `${write(bonus, DualPriceFormatTypeEnum.Inline)} ${t('top-up-package:bonus')}` : undefined,
      onPress: () => onPackageSelection(offered),
      testID: `topUpPackage-${id}`,
    };
    return isAutomatic ? (
      <SelectBox key={id} {...row} icon="coins" numberOfLines={2} checked={id === selectedAutoTopUpId} />
    ) : (
      <Item
        key={id}
        {...row}
        size="L"
        reverseTitle
        isUnbroken
        repeatsItsButton
        leftElement={<Icon icon="coins" size="M" />}
        rightElement={
          <Button size="M" aria-label={`${t('top-up-package:choose_button')} ${row.title}`} onPress={row.onPress}>
            {t('top-up-package:choose_button')}
          </Button>
        }
      />
    );
  };

  return (
    <View style={{ gap: theme.spacingS }} testID={testID}>
      <Typography type="h2">
        {t(isAutomatic ? 'top-up-package:description_auto' : 'top-up-package:description')}
      </Typography>
      <DualCurrencyExchangeRate currencyId={walletCurrencyId} operatorCountry={operatorCountry} />
      {[...topUpPackages].sort((one, other) => one.price - other.price).map(rowOf)}
    </View>
  );
};
