import { useTranslation } from '@/app/localisation/useTranslation';
import type { Address } from '@/backend_client';
import { Button } from '@/design_system';
import { useDownload } from '@/shared/web_pages/useDownload';

/** Downloads the receipt of an entry in a history. */
export const ReceiptButton = ({ url }: { url: Address }) => {
  const { t } = useTranslation();
  const { openPdf, isDownloading } = useDownload();
  return (
    <Button type="text" size="M" leftIcon="file-arrow-down" isLoading={isDownloading} onPress={() => openPdf(url)}>
      {t('wallet:receipt-button')}
    </Button>
  );
};
