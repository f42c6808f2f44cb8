/*
 * Draws one payment method as a bordered row, with the same title and picture that MethodBox gives
 * it, but with nothing to press or select.
 */
import type { PaymentMethod } from '@/backend_client';
import { Item, useTheme } from '@/design_system';

import { formatPaymentMethodTitle } from '../../data/methods/paymentMethodRules';
import { pictureOfMethod } from '../pictures/getCreditCardImage';

/** The method that a question is about, in a frame. */
export const FramedMethod = ({ method }: { method: PaymentMethod }) => {
  const { theme } = useTheme();
  return (
    <Item
      title={formatPaymentMethodTitle(method)}
      leftElement={pictureOfMethod(method)}
      style={{ borderWidth: 1, borderColor: theme.color3 }}
    />
  );
};
