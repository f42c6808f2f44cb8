import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import { Button } from '@/design_system';
import { AddCardPaymentMethodContainer } from '@/features/payments/components/adding/AddCardPaymentMethodContainer';
import { useAddCardPaymentMethod } from '@/features/payments/components/adding/useAddCardPaymentMethod';
import { useLazyGetPaymentMethodsQuery } from '@/features/payments/data/methods/PaymentsEndpoints';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';

import type { StepProps } from './StepProps';

export const AdHocChargingPaymentMethodStep = ({ onNextStep }: StepProps) => {
  const { t } = useTranslation();
  const [readMethods, { isFetching, isError }] = useLazyGetPaymentMethodsQuery();
  const goOn = useLeave(onNextStep);
  // A guest who has closed the steps meanwhile has no token any more, and must start nothing.
  const complete = useLeave(() => void readMethods().then(({ isSuccess }) => isSuccess && goOn()));
  const { isStripe, isLoading, handleAddCard } = useAddCardPaymentMethod({ onSuccess: complete });

  // The card is saved by now. If reading the methods fails, only that is tried again.
  if (isFetching || isError)
    return <ScreenContainerView showLoading={isFetching} errorComponent={{ show: isError, onErrorRetry: complete }} />;
  if (!isStripe) return <AddCardPaymentMethodContainer navigateCallback={complete} />;
  return (
    <ScreenContainerView>
      <Button leftIcon="plus" isLoading={isLoading} onPress={handleAddCard}>
        {t('ad-hoc-flow:add-payment-method-button')}
      </Button>
    </ScreenContainerView>
  );
};
