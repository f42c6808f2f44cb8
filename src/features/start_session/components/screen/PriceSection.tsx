import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppSelector } from '@/app/state/hooks';
import { type EvseId, PriceTypeEnum, type Tariff } from '@/backend_client';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { useGetCanUseChargingAllowanceQuery } from '@/features/subscriptions/data/SubscriptionsEndpoints';
import { Pricing } from '@/features/tariffs/components/section/Pricing';
import { useTariffPrice } from '@/features/tariffs/components/useTariffPrice';
import { DualCurrencyExchangeRate } from '@/shared/operator_formats/DualCurrencyExchangeRate';

interface Props {
  evseId: EvseId;
  tariff: Tariff;
  onShowInfo: () => void;
  onShowDetails?: () => void;
}

export const PriceSection = ({ evseId, tariff, onShowInfo, onShowDetails }: Props) => {
  const navigation = useAppNavigation();
  const { currency } = useTariffPrice(tariff);
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const hasPlans = useSettings().features?.subscriptions?.isEnabled;
  const { currentData: canUseChargingAllowance } = useGetCanUseChargingAllowanceQuery(evseId, {
    skip: !isSignedIn || !hasPlans,
  });
  if (!currency) return null;

  const { id: evseTariffId, priceType, operatorCountry } = tariff;
  const hasPrognosis = priceType === PriceTypeEnum.EnergyTou || priceType === PriceTypeEnum.StandardTod;
  const showMore = () =>
    hasPrognosis
      ? navigation.navigate('PricesPrognosis', {
          evseId,
          evseTariffId,
          currencyId: currency.id,
          priceType,
          operatorCountry,
        })
      : onShowInfo();
  return (
    <>
      <Pricing
        {...{ tariff, canUseChargingAllowance, onShowDetails }}
        showPricingPrognosis={hasPrognosis}
        onPress={showMore}
      />
      <DualCurrencyExchangeRate currencyId={currency.id} operatorCountry={operatorCountry} />
    </>
  );
};
