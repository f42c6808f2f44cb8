import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert } from '@/design_system';

/** Shows the new price for which the start was held back. */
export const NewPriceAlert = ({ price }: { price: string | undefined }) => {
  const { t } = useTranslation();
  return price && <Alert type="warning" title={t('session:start.pricing.title')} message={price} />;
};
