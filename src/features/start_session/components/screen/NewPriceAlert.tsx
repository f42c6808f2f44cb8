import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert } from '@/design_system';
import { useAnnouncement } from '@/shared/forms/useAnnouncement';

/** Shows the new price for which the start was held back. */
export const NewPriceAlert = ({ price }: { price: string | undefined }) => {
  const { t } = useTranslation();
  const title = t('session:start.pricing.title');
  useAnnouncement(price && `${title}\n${price}`);
  return price && <Alert type="warning" title={title} message={price} />;
};
