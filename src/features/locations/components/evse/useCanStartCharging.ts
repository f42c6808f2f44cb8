import { type EvseDetails, PriceTypeEnum } from '@/backend_client';
import { useSessionPaymentMethod } from '@/features/payments/components/session_method/useSessionPaymentMethod';
import { useTariffInfo } from '@/features/tariffs/data/record/useTariffInfo';

import { isEVSEAvailable, mayBeOwnIdleCar } from '../../data/evseRules';
import { useActiveReservation } from '../reservation/useActiveReservation';

/** Whether the EVSE may be there for the user, and they have a way to pay what it costs. */
export const useCanStartCharging = (evse: EvseDetails): boolean => {
  const reservation = useActiveReservation();
  const { tariff } = useTariffInfo(evse.tariffId);
  const { paymentMethods, paymentType } = useSessionPaymentMethod({
    corporateId: evse.corporateBillingAsDefaultPaymentMethod,
  });
  const canPay = Boolean(paymentMethods?.length || paymentType) || !tariff || tariff.priceType === PriceTypeEnum.Free;
  const isThere = isEVSEAvailable(evse, reservation?.id) || mayBeOwnIdleCar(evse);
  return canPay && tariff?.priceType !== PriceTypeEnum.ChargingNotAllowed && isThere;
};
