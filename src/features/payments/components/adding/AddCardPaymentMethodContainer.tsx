import { useState } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import { useLastingWork } from '@/app/state/useLastingWork';
import type { PaymentMethodIntent, QorPayMessage } from '@/backend_client';
import { Alert } from '@/design_system';
import { useOperatorStatus } from '@/features/operator_country/data/useOperatorStatus';
import { useGetPaymentSettingsQuery } from '@/features/operator_settings/data/SettingsEndpoints';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';

import { getPaymentErrorDetails } from '../../data/methods/addingErrors';
import { useAddNewPaymentMethodMutation } from '../../data/methods/PaymentsEndpoints';
import { AddCardPaymentMethodContainerTestID } from '../testIds';
import { ADDING_METHOD } from './ADDING_METHOD';
import { useEarlierAdding } from './useEarlierAdding';
import { useFreshIntent } from './useFreshIntent';
import { WebViewPaymentMethod } from './WebViewPaymentMethod';

interface Props {
  /** Called once the method is saved, in place of going back. */
  navigateCallback?: () => void;
}

/** Adds a method on the page of the operator's payment processor. */
export const AddCardPaymentMethodContainer = ({ navigateCallback }: Props) => {
  const { t } = useTranslation();
  const leave = useLeave();
  const settings = useGetPaymentSettingsQuery(useOperatorStatus().operatorCountry);
  const processor = settings.data?.paymentProcessor?.type;
  const { intent, isLoading, failure } = useFreshIntent();
  const [save, { error }] = useAddNewPaymentMethodMutation();
  const { alone } = useLastingWork(ADDING_METHOD);
  const isAddingStill = useEarlierAdding(leave);
  const [lacksProcessor, setLacksProcessor] = useState(false);

  const submit = async (entered: PaymentMethodIntent, message?: QorPayMessage) => {
    if (!processor) return setLacksProcessor(true);
    const options = message
      ? { request_id: message.request_id, client_id: message.profile_id, brand: message.brand }
      : entered;
    const saved = await save({ paymentProcessorType: processor, options });
    if (!saved.error) (navigateCallback ?? leave)();
  };

  const renderAlert = () => (
    <Alert
      type="danger"
      title={t('addPaymentMethod:adding-failed')}
      message={
        lacksProcessor ? t('addPaymentMethod:missing-payment-processor') : getPaymentErrorDetails(error, t).message
      }
      testID={AddCardPaymentMethodContainerTestID.AlertError}
    />
  );

  // Known settings stay if reading them again fails: an error page would replace the form with the half-typed card.
  const hasFailed = failure.show || (settings.isError && !settings.data);
  return (
    <View style={{ flex: 1 }} testID={AddCardPaymentMethodContainerTestID.AddCardPaymentMethodContainer}>
      {intent && !hasFailed && !settings.isLoading && !isAddingStill ? (
        <WebViewPaymentMethod
          key={intent.transaction_id ?? intent.redirectUrl}
          paymentMethodResponse={intent}
          currentPaymentProcessor={processor}
          isError={lacksProcessor || error !== undefined}
          renderAlert={renderAlert}
          onSubmit={(message) => void alone(() => submit(intent, message))}
        />
      ) : (
        <ScreenContainerView
          showLoading={isLoading || settings.isLoading || isAddingStill}
          errorComponent={{ ...failure, show: hasFailed }}
        />
      )}
    </View>
  );
};
