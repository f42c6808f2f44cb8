import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Button } from '@/design_system';
import { SessionSummaryTestIds } from '@/features/locations/components/testIds';
import { useDownload } from '@/shared/web_pages/useDownload';

interface Props {
  receiptUrl: string | null | undefined;
  style?: StyleProp<ViewStyle>;
}

export const ReceiptUrlButton = ({ receiptUrl, style }: Props) => {
  const { t } = useTranslation();
  const { openPdf, isDownloading } = useDownload();
  if (!receiptUrl) return null;
  return (
    <Button
      isLoading={isDownloading}
      onPress={() => openPdf(receiptUrl)}
      style={style}
      testID={SessionSummaryTestIds.DownloadReceiptButton}
    >
      {t('session:summary.receipt-button')}
    </Button>
  );
};
