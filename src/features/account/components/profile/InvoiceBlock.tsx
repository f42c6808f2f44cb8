import { DebugErrorTrigger } from '@/app/error_boundary/DebugErrorTrigger';
import { ErrorBoundary } from '@/app/error_boundary/ErrorBoundary';
import { ErrorBoundaryLevel } from '@/app/error_boundary/ErrorBoundaryLevel';
import { useTranslation } from '@/app/localisation/useTranslation';
import { ScreenName } from '@/app/routes/ScreenName';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { Alert, Button, Loader, TableList } from '@/design_system';
import { useGetInvoiceDetailsQuery } from '@/features/profile/data/InvoiceEndpoints';
import { generateInvoiceDetailsTableData } from '@/features/start_session/data/invoice/generateInvoiceDetailsTableData';

import { ProfileSection } from './ProfileSection';

export const InvoiceBlock = () => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { data: invoice, isFetching, isError } = useGetInvoiceDetailsQuery();
  const rows = invoice?.details ? generateInvoiceDetailsTableData(invoice) : [];

  return (
    <>
      {isFetching && <Loader size="M" style={{ alignSelf: 'center' }} />}
      {isError && <Alert type="danger" title={t('invoices:error')} />}
      {rows.length > 0 && (
        <ErrorBoundary name="InvoiceDetails" level={ErrorBoundaryLevel.Component}>
          <DebugErrorTrigger
            targetBoundary="Profile-InvoiceDetails"
            variant="relative"
            position="top-right"
            text="Test Invoice Details Error"
          />
          <ProfileSection title={t('invoices:edit-details-title')}>
            <TableList rows={rows} />
            <Button leftIcon="pencil-simple" onPress={() => navigation.navigate(ScreenName.UserInvoice)}>
              {t('invoices:edit-button')}
            </Button>
          </ProfileSection>
        </ErrorBoundary>
      )}
    </>
  );
};
