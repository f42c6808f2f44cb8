import { type EvseDetails, PriceTypeEnum } from '@/backend_client';
import { useSessionPaymentMethod } from '@/features/payments/components/session_method/useSessionPaymentMethod';
import { useTariffInfo } from '@/features/tariffs/data/record/useTariffInfo';

import { isEVSEAvailable } from '../../data/evseRules';
import { useActiveReservation } from '../reservation/useActiveReservation';

/** Whether the EVSE is there for the user, and they have a way to pay what it costs. */
export const useCanStartCharging = (evse: EvseDetails): boolean => {
  const reservation = useActiveReservation();
  const { tariff } = useTariffInfo(evse.tariffId);
  const { paymentMethods, paymentType } = useSessionPaymentMethod({
    corporateId: evse.corporateBillingAsDefaultPaymentMethod,
  });
  const canPay = Boolean(paymentMethods?.length || paymentType) || !tariff || tariff.priceType === PriceTypeEnum.Free;
  return canPay && tariff?.priceType !== PriceTypeEnum.ChargingNotAllowed && isEVSEAvailable(evse, reservation?.id);
};
