import type { ComponentProps } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { PaymentMethod } from '@/backend_client';
import { SelectBox } from '@/design_system';

import { formatPaymentMethodTitle } from '../../data/methods/paymentMethodRules';
import { pictureOfMethod } from '../pictures/getCreditCardImage';

interface Props extends Omit<ComponentProps<typeof SelectBox>, 'title'> {
  method: PaymentMethod;
  /** Whether expired methods are marked and can't be chosen. */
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
      // Never cut off: the names of two bank accounts may differ only at the end.
      numberOfLines={0}
      externalSVG={pictureOfMethod(method)}
      {...box}
      {...expired}
    />
  );
};
