import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Button } from '@/design_system';
import { SessionSummaryTestIds } from '@/features/locations/components/testIds';
import { Extensions, useDownload } from '@/shared/web_pages/useDownload';

interface Props {
  receiptUrl: string | null | undefined;
  style?: StyleProp<ViewStyle>;
}

export const ReceiptUrlButton = ({ receiptUrl, style }: Props) => {
  const { t } = useTranslation();
  const { fromUrl, isDownloading } = useDownload();
  if (!receiptUrl) return null;
  // A signed address goes on after its path.
  const fileName = receiptUrl
    .replace(/[?#].*/, '')
    .split('/')
    .at(-1);
  return (
    <Button
      isLoading={isDownloading}
      onPress={() => fromUrl(receiptUrl, { extension: Extensions.PDF, openFile: true, fileName })}
      style={style}
      testID={SessionSummaryTestIds.DownloadReceiptButton}
    >
      {t('session:summary.receipt-button')}
    </Button>
  );
};
