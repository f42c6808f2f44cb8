import { ScrollView, useWindowDimensions, View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { ReimbursementReport } from '@/backend_client';
import { Alert, DialogTitle, Modal, useTheme } from '@/design_system';

import { ReportItem } from './ReportItem';

interface Props {
  isVisible: boolean;
  reports: readonly ReimbursementReport[];
  onClose: () => void;
}

/** The list's part of the window's height. With handle and margins the sheet stays below four fifths. */
const TALLEST_LIST = 0.6;

export const ReportsHistoryModal = ({ isVisible, reports, onClose }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { height } = useWindowDimensions();
  return (
    <Modal isVisible={isVisible} onClose={onClose} onBackdropPress={onClose}>
      <View style={{ gap: theme.spacingS }}>
        <DialogTitle textAlign="left">{t('electricityTaxReimbursement:reports-history-title')}</DialogTitle>
        {reports.length === 0 && <Alert type="info" title={t('electricityTaxReimbursement:error-message-reports')} />}
        <ScrollView
          nestedScrollEnabled
          style={{ maxHeight: TALLEST_LIST * height }}
          contentContainerStyle={{ gap: theme.spacingS }}
        >
          {reports.map((report) => (
            <ReportItem key={report.id} item={report} />
          ))}
        </ScrollView>
      </View>
    </Modal>
  );
};
