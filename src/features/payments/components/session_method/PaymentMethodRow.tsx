import type { ComponentProps } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Item } from '@/design_system';
import { ChevronLink } from '@/shared/chevron/ChevronLink';

import type { SessionMethod } from '../../data/methods/getSessionMethod';
import { BALANCE, WALLET_TYPE } from '../../data/methods/waysToPay';
import { getCreditCardImage } from '../pictures/getCreditCardImage';

interface Props extends Omit<ComponentProps<typeof Item>, 'onPress' | 'disabled'> {
  /** As `useSessionPaymentMethod` gives it. */
  method: SessionMethod;
  /** Without it there is no button. */
  onChange?: () => void;
  isChangeDisabled?: boolean;
}

/** With what a session will be paid, and the way to another method. */
export const PaymentMethodRow = ({ method, onChange, isChangeDisabled, ...item }: Props) => {
  const { t } = useTranslation();
  const { paymentType, paymentNetwork: cardNetwork, bankTransferType, paymentMethodTitle } = method;
  return (
    <Item
      title={paymentMethodTitle ?? t('addPaymentMethod:please-select')}
      hint={t(
        paymentType === BALANCE ? 'session:start.payment-method-balance-label' : 'session:start.payment-method-label',
      )}
      leftElement={
        paymentType && getCreditCardImage({ paymentType, cardNetwork, bankTransferType, walletType: WALLET_TYPE })
      }
      rightElement={
        onChange && (
          <ChevronLink
            title={t('session:start.button-change-payment-method')}
            size="M"
            disabled={isChangeDisabled}
            onPress={onChange}
          />
        )
      }
      {...item}
    />
  );
};
