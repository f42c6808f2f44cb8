import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { Button } from '@/design_system';
import { useGetBankDetailsQuery } from '@/features/electricity_tax_reimbursement/data/ElectricityTaxReimbursementEndpoints';
import { hasValidBankDetails } from '@/features/electricity_tax_reimbursement/data/hasValidBankDetails';
import { CompleteProfileButton } from '@/features/payments/components/adding/CompleteProfileButton';
import { useAddCardPaymentMethod } from '@/features/payments/components/adding/useAddCardPaymentMethod';
import { useProfileStatuses } from '@/features/profile/data/useProfileStatuses';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';

import { isHomeChargingDisabledWhenProfileIsIncomplete } from '../../data/page/statusTile';
import { useIsPaymentMethodRequired } from './useIsPaymentMethodRequired';

interface Props {
  showPaymentMethodNotice: boolean;
  hasElectricityTaxReimbursement: boolean;
}

/** What the driver has still to do for charging at home to run smoothly. */
export const Notices = ({ showPaymentMethodNotice, hasElectricityTaxReimbursement }: Props) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const bankDetails = useGetBankDetailsQuery(undefined, { skip: !hasElectricityTaxReimbursement });
  const { hasProfileCompleted, hasPaymentProcessor, shouldAddPaymentMethod } = useIsPaymentMethodRequired();
  // If home charging needs a complete profile, an unconfirmed address or number counts as missing too.
  const isProfileNeeded = isHomeChargingDisabledWhenProfileIsIncomplete(useProfileStatuses().profileFields?.fields);
  const { handleAddCard, isLoading } = useAddCardPaymentMethod();
  return (
    <>
      {hasElectricityTaxReimbursement && !bankDetails.isLoading && !hasValidBankDetails(bankDetails.currentData) && (
        <Button
          key="addBankDetailsButton"
          rightIcon={rtlChevronIcon}
          onPress={() => navigation.navigate('BankDetailsForm')}
        >
          {t('profile:bank_details_add')}
        </Button>
      )}
      {(!hasProfileCompleted || isProfileNeeded) && (
        <CompleteProfileButton key="completeProfileButton" style={{ marginBottom: 0 }} />
      )}
      {showPaymentMethodNotice && hasPaymentProcessor && shouldAddPaymentMethod && (
        <Button
          key="addPaymentMethodButton"
          rightIcon={rtlChevronIcon}
          isLoading={isLoading}
          onPress={() => handleAddCard()}
        >
          {t('notice:add-payment-method')}
        </Button>
      )}
    </>
  );
};
