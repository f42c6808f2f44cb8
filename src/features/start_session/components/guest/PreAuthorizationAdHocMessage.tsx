import { useTranslation } from '@/app/localisation/useTranslation';
import type { Tariff } from '@/backend_client';
import { Alert } from '@/design_system';
import { useTariffPrice } from '@/features/tariffs/components/useTariffPrice';

/** A guest's card is always tried, and at some tariffs an amount is held on it. */
export const PreAuthorizationAdHocMessage = ({ tariff }: { tariff: Tariff }) => {
  const { t } = useTranslation();
  const { price } = useTariffPrice(tariff);
  const toHold = Number(tariff.adHocPreAuthorizeAmount);
  const title =
    toHold > 0
      ? t('session:start.pre-authorization-disclaimer-ad-hoc', {
          amount: price(toHold, { arePricesTaxInclusive: true }),
        })
      : t('session:start.pre-authorization-disclaimer-ad-hoc-card-verification');
  return <Alert type="warning" title={title} />;
};
