import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert, Loader, TableList, Typography, useTheme } from '@/design_system';

import { useGetBankDetailsQuery } from '../../data/ElectricityTaxReimbursementEndpoints';
import { hasValidBankDetails } from '../../data/hasValidBankDetails';
import { BankDetailsButton } from './BankDetailsButton';
import { generateBankDetailsTableData } from './generateBankDetailsTableData';

/** The account that reimbursements are paid to. */
export const BankDetailsComponent = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { data: bankDetails, isFetching, isError } = useGetBankDetailsQuery();
  const hasBankDetails = hasValidBankDetails(bankDetails);
  return (
    <View style={{ gap: theme.spacingS, marginTop: theme.spacingS }}>
      <Typography type="h2" heading={2}>
        {t('electricityTaxReimbursement:bank-details')}
      </Typography>
      {isError && <Alert type="danger" title={t('profile:bank_details_error')} />}
      {hasBankDetails && <TableList rows={generateBankDetailsTableData(bankDetails)} />}
      {isFetching && !hasBankDetails ? (
        <Loader size="M" style={{ alignSelf: 'center' }} />
      ) : (
        <BankDetailsButton hasBankDetails={hasBankDetails} />
      )}
    </View>
  );
};
