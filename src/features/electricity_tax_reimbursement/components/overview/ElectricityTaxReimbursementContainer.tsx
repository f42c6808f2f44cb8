import { useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert, Button, Typography, useTheme } from '@/design_system';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { useGetReimbursementHistoryQuery } from '../../data/ElectricityTaxReimbursementEndpoints';
import { BankDetailsComponent } from '../bank_details/BankDetailsComponent';
import { useElectricityTaxReimbursementData } from '../useElectricityTaxReimbursementData';
import { PeriodFigures } from './PeriodFigures';
import { ReportsHistoryModal } from './ReportsHistoryModal';

export const ElectricityTaxReimbursementContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const figures = useElectricityTaxReimbursementData();
  const { data: reports = [], isError, refetch } = useGetReimbursementHistoryQuery();
  const [areReportsOpen, setAreReportsOpen] = useState(false);

  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      <ScreenContainerScrollView style={{ gap: theme.spacingS }}>
        <PeriodFigures figures={figures} />
        {reports.length > 0 && !isError && (
          <Button type="secondary" onPress={() => setAreReportsOpen(true)}>
            {t('electricityTaxReimbursement:view-reports-btn')}
          </Button>
        )}
        {isError && (
          <>
            <Alert type="danger" title={t('electricityTaxReimbursement:error-message-reports')} />
            <Button onPress={() => void refetch()}>{t('common:generic-error.retry-button')}</Button>
          </>
        )}
        {figures.shouldShowDualCurrencyExchangeRate && (
          <Typography type="controlSmall">{t('common:dual-currency-exchange-rate-eur-bgn')}</Typography>
        )}
        <Alert type="info" title={t('electricityTaxReimbursement:info-message')} />
        <BankDetailsComponent />
      </ScreenContainerScrollView>
      <ReportsHistoryModal isVisible={areReportsOpen} reports={reports} onClose={() => setAreReportsOpen(false)} />
    </SafeAreaView>
  );
};
