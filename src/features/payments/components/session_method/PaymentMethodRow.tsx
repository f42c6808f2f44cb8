import { useTranslation } from '@/app/localisation/useTranslation';
import { Item } from '@/design_system';
import { ChevronLink } from '@/shared/chevron/ChevronLink';

import type { SessionMethod } from '../../data/methods/getSessionMethod';
import { BALANCE, WALLET_TYPE } from '../../data/methods/waysToPay';
import { getCreditCardImage } from '../pictures/getCreditCardImage';

interface Props {
  /** The method as `useSessionPaymentMethod` returns it. */
  method: SessionMethod;
  /** Opens the choice of methods; without this function there is no button. */
  onChange?: () => void;
  isChangeDisabled?: boolean;
}

/** The method that will pay a session, with a button to change it. */
export const PaymentMethodRow = ({ method, onChange, isChangeDisabled }: Props) => {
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
    />
  );
};
