import { WalletTypeEnum } from '@/backend_client';
import { getCreditCardImage } from '@/features/payments/components/pictures/getCreditCardImage';
import { APPLE_PAY } from '@/features/payments/data/methods/waysToPay';

import type { SessionPaymentData } from '../../data/summary/getSessionPaymentData';

export const paymentDataImage = ({ name, type, network, bankTransferType }: SessionPaymentData = {}) =>
  getCreditCardImage({
    paymentType: type,
    cardNetwork: network,
    bankTransferType,
    walletType: name === APPLE_PAY ? WalletTypeEnum.Applepay : WalletTypeEnum.Googlepay,
  });
