import type { ComponentProps } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { PaymentMethod } from '@/backend_client';
import { SelectBox } from '@/design_system';

import { formatPaymentMethodTitle } from '../../data/methods/paymentMethodRules';
import { pictureOfMethod } from '../pictures/getCreditCardImage';

interface Props extends Omit<ComponentProps<typeof SelectBox>, 'title'> {
  method: PaymentMethod;
  /** An expired method says so, and can't be chosen. */
  refusesExpired?: boolean;
}

/** A saved method among those to choose from. */
export const MethodBox = ({ method, refusesExpired, ...box }: Props) => {
  const { t } = useTranslation();
  const { hasExpired, expirationMonth: month, expirationYear: year } = method;
  const expired =
    refusesExpired && hasExpired && month && year
      ? { error: true, description: t('payment_methods:expired-card.message', { month, year }), onPress: undefined }
      : null;
  return (
    <SelectBox
      title={formatPaymentMethodTitle(method)}
      // All of them: two bank accounts may differ in their last letters only.
      numberOfLines={0}
      externalSVG={pictureOfMethod(method)}
      {...box}
      {...expired}
    />
  );
};
