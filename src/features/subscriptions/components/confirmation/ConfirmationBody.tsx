import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { Term } from '@/backend_client';
import { Button, DialogText, DialogTitle, useTheme } from '@/design_system';
import { TermsConsent } from '@/features/auth/components/terms_consent/TermsConsent';
import { useTermsForm } from '@/features/auth/components/terms_consent/useTermsForm';
import { useGetTermsQuery } from '@/features/auth/data/terms/TermsEndpoints';
import { isAndroid } from '@/platform/device/operatingSystem';

import { useSubscriptionData } from '../../data/useSubscriptionData';
import type { Confirmation } from './useSubscriptionModal';

const Form = ({ modal, terms }: { modal: Confirmation; terms: Term[] }) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { control, errors, handleSubmit } = useTermsForm({ terms });
  const { loading, loadingCancelSCA, hasError, hasScaRequired, isExternalBilling, onClose } = modal;
  const { hasPaymentProcessor } = useSubscriptionData();
  const payLabel = t(hasScaRequired ? 'pay-for-session:authenticate' : 'pay-for-session:pay-now');

  const changeMethod = () => {
    // On Android an open dialog would keep the back button from the next screen.
    if (isAndroid) onClose();
    navigation.navigate('SelectPaymentForSubscription', { isExternalBillingEnabled: false });
  };

  return (
    <>
      <TermsConsent termsList={terms} control={control} errors={errors} isFormLoading={loading} />
      {!isExternalBilling && (
        <Button
          leftIcon="check-circle"
          isLoading={loading}
          disabled={loadingCancelSCA}
          onPress={handleSubmit(modal.onConfirm)}
        >
          {hasError ? payLabel : t('subscriptionPlans:alerts.confirm')}
        </Button>
      )}
      {!isExternalBilling && !hasScaRequired && (hasPaymentProcessor || !hasError) && (
        <Button
          type="secondary"
          leftIcon={hasError ? undefined : 'x-circle'}
          disabled={loading || loadingCancelSCA}
          onPress={hasError ? changeMethod : onClose}
        >
          {t(hasError ? 'subscriptionPlans:alerts.change-payment-method' : 'subscriptionPlans:alerts.cancel')}
        </Button>
      )}
      {modal.shouldShowCancelSCAButton && (
        <Button
          type="secondary"
          isLoading={loadingCancelSCA}
          disabled={loading}
          onPress={modal.handleCancelSubscriptionSCA}
        >
          {t('payment-transaction-sca:buttons.cancel')}
        </Button>
      )}
    </>
  );
};

/** The question, the terms still to be accepted, and the buttons: in a dialog, or amid a page. */
export const ConfirmationBody = ({ modal, asksForTerms }: { modal: Confirmation; asksForTerms: boolean }) => {
  const { theme } = useTheme();
  const { data = [] } = useGetTermsQuery();
  const terms = data.filter(
    ({ type, consent_required }) => asksForTerms && type === 'subscription' && consent_required,
  );
  return (
    <View style={{ gap: theme.spacingS }}>
      {modal.title && <DialogTitle>{modal.title}</DialogTitle>}
      {modal.message && (
        // By its key, the bank's question is told when it takes the place of the one just answered.
        <DialogText key={modal.message} isTitle={!modal.title}>
          {modal.message}
        </DialogText>
      )}
      {/* Other terms need a new form: a form keeps the values that it began with. */}
      <Form key={terms.map(({ version_id }) => version_id).join()} modal={modal} terms={terms} />
    </View>
  );
};
