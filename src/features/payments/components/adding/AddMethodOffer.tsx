import type { ComponentProps } from 'react';

import { Alert } from '@/design_system';

import { useCanAddPaymentMethod } from '../../data/methods/useCanAddPaymentMethod';
import { usePaymentMethods } from '../../data/methods/usePaymentMethods';
import { AddMethodButton } from './AddMethodButton';
import { CompleteProfileButton } from './CompleteProfileButton';

/** The button that adds a method, or what the user has to do first. Renders nothing without a payment processor. */
export const AddMethodOffer = (button: ComponentProps<typeof AddMethodButton>) => {
  const { paymentSettings } = usePaymentMethods();
  const { canAddPaymentMethod, cannotAddPaymentMethodMessage } = useCanAddPaymentMethod();
  if (!paymentSettings?.paymentProcessor?.type) return null;
  if (canAddPaymentMethod) return <AddMethodButton {...button} />;
  return (
    <>
      <Alert type="warning" title={cannotAddPaymentMethodMessage} />
      <CompleteProfileButton style={{ marginBottom: 0 }} />
    </>
  );
};
