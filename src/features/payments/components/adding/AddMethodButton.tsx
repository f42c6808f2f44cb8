import { useTranslation } from '@/app/localisation/useTranslation';
import { Button } from '@/design_system';

import { PaymentMethodsContainerTestID } from '../testIds';
import { useAddCardPaymentMethod } from './useAddCardPaymentMethod';

export const AddMethodButton = ({ label, testID }: { label?: string; testID?: string }) => {
  const { t } = useTranslation();
  const { isLoading, handleAddCard } = useAddCardPaymentMethod();
  return (
    <Button
      leftIcon="plus"
      isLoading={isLoading}
      onPress={handleAddCard}
      testID={testID ?? PaymentMethodsContainerTestID.ADD_METHOD_BUTTON}
    >
      {label ?? t('payment_methods:add')}
    </Button>
  );
};
