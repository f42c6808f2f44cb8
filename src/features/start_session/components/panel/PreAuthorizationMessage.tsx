import { useTranslation } from '@/app/localisation/useTranslation';
import type { Tariff } from '@/backend_client';
import { Alert } from '@/design_system';
import { useTariffPrice } from '@/features/tariffs/components/useTariffPrice';

/** The amount that the bank will hold, if there is one. */
export const PreAuthorizationMessage = ({ tariff }: { tariff: Tariff | undefined }) => {
  const { t } = useTranslation();
  const { price } = useTariffPrice(tariff);
  if (!(Number(tariff?.preAuthorizeAmount) > 0)) return null;
  const amount = price(tariff?.preAuthorizeAmount, { arePricesTaxInclusive: true });
  return (
    <Alert
      type="warning"
      title={t('session:start.pre-authorization-disclaimer', { amount })}
      testID="pre-authorization-message-alert"
    />
  );
};
