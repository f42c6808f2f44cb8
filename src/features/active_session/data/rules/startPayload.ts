import { SmartChargingModeEnum, type StartSessionPayload, type TimeOfDay } from '@/backend_client';
import { BANK_TRANSFER, WALLET_TYPE } from '@/features/payments/data/methods/waysToPay';

/** The method that is to pay, as the driver's screen shows it. */
export interface PayingMethod {
  paymentId?: StartSessionPayload['paymentMethodId'];
  isPlatformPay: boolean;
  bankTransferType?: StartSessionPayload['bankTransferType'] | null;
}

export interface StartWish {
  evseId: StartSessionPayload['evseId'];
  smartChargingMode?: SmartChargingModeEnum;
  offPeakPayload?: { top_up_kwh: number; charge_by_time: TimeOfDay };
}

const smartChargingOf = ({ smartChargingMode: mode, offPeakPayload }: StartWish) => {
  if (mode === SmartChargingModeEnum.OptimisedDynamicPricing) return { enabled: true, mode } as const;
  if (mode === SmartChargingModeEnum.OptimisedOffPeakDynamicPricing && offPeakPayload)
    return { enabled: true, mode, ...offPeakPayload } as const;
  return undefined;
};

export const startPayload = (
  wish: StartWish,
  { paymentId, isPlatformPay, bankTransferType }: PayingMethod,
): StartSessionPayload => ({
  evseId: wish.evseId,
  paymentMethodId: paymentId,
  ...(isPlatformPay && { walletType: WALLET_TYPE }),
  ...(paymentId === BANK_TRANSFER && bankTransferType && { bankTransferType }),
  smartCharging: smartChargingOf(wish),
});
