import type { ComponentProps } from 'react';

import { Alert } from '@/design_system';

import { useCanAddPaymentMethod } from '../../data';
import { AddMethodButton } from './AddMethodButton';
import { CompleteProfileButton } from './CompleteProfileButton';

/** The button that adds a method, or what the user has to do first. */
export const AddMethodOffer = (button: ComponentProps<typeof AddMethodButton>) => {
  const { canAddPaymentMethod, cannotAddPaymentMethodMessage } = useCanAddPaymentMethod();
  if (canAddPaymentMethod) return <AddMethodButton {...button} />;
  return (
    <>
      <Alert type="warning" title={cannotAddPaymentMethodMessage} />
      <CompleteProfileButton style={{ marginBottom: 0 }} />
    </>
  );
};
