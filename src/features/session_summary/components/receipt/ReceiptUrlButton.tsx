import { useTranslation } from '@/app/localisation/useTranslation';
import { Button } from '@/design_system';
import { SessionSummaryTestIds } from '@/features/locations/components/testIds';
import { useDownload } from '@/shared/web_pages/useDownload';

export const ReceiptUrlButton = ({ receiptUrl }: { receiptUrl: string | null | undefined }) => {
  const { t } = useTranslation();
  const { openPdf, isDownloading } = useDownload();
  if (!receiptUrl) return null;
  return (
    <Button
      isLoading={isDownloading}
      onPress={() => openPdf(receiptUrl)}
      testID={SessionSummaryTestIds.DownloadReceiptButton}
    >
      {t('session:summary.receipt-button')}
    </Button>
  );
};
