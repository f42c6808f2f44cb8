import type { Translate } from '@/app/localisation/texts';
import {
  type EvseDetails,
  type GlobalSettings,
  type PaymentMethod,
  PaymentMethodTypeEnum,
  PriceTypeEnum,
  type Tariff,
} from '@/backend_client';
import type { ExplainedStartError } from '@/features/active_session/data/refusals/explainStartError';
import { validMethods } from '@/features/payments/data/methods/paymentMethodRules';
import { PLATFORM } from '@/features/payments/data/methods/waysToPay';

/** Which kind of start in cheap hours an EVSE offers beside the plain one. */
export const smartStartOf = (evse: EvseDetails, tariff: Tariff | undefined) => {
  if (evse.dlmEnabled && tariff?.priceType === PriceTypeEnum.OptimisedDynamicPricing) return 'optimised';
  return evse.hasSmartCharging && tariff?.priceType === PriceTypeEnum.Optimised ? 'offPeak' : undefined;
};

/** The operator's own name for the start in cheap hours. */
export const optimisedLabelOf = (tariff: Tariff | undefined, t: Translate): string =>
  tariff?.optimisedLabel || t('session:start.pricing.dynamic-optimised.label');

interface Offer {
  evse: Pick<EvseDetails, 'tariffId'>;
  tariff: Tariff | undefined;
}

/** Whether charging here costs money. If the EVSE names a tariff that the backend doesn't tell, it may. */
export const costsMoney = ({ evse, tariff }: Offer): boolean =>
  tariff
    ? tariff.priceType !== PriceTypeEnum.Free && tariff.priceType !== PriceTypeEnum.ChargingNotAllowed
    : Boolean(evse.tariffId);

interface Means {
  paymentType?: string;
  paymentMethods?: readonly PaymentMethod[];
  offeredMethods: readonly PaymentMethod[];
}

/**
 * Whether the driver has to choose a method before the start: several could pay and none is preset, or the methods
 * aren't known yet. A driver without a suitable method may press all the same: the backend explains what is missing.
 */
export const mustChooseMethod = (offer: Offer, { paymentType, paymentMethods, offeredMethods }: Means): boolean =>
  costsMoney(offer) && !paymentType && (!paymentMethods || validMethods(offeredMethods).length > 0);

/** What the foot of the start screen shows: the start, or the one thing to do before it. */
export const panelOf = (hasMissingInvoiceDetails: boolean, error: ExplainedStartError | undefined) => {
  if (hasMissingInvoiceDetails) return 'invoice';
  if (error?.shouldShowTopUpButton) return 'topUp';
  if (error?.shouldShowUnpaidSessionButton) return 'unpaid';
  return error?.shouldVerifyProfile ? 'profile' : 'start';
};

export const isPreAuthSupportedPaymentType = (type: string | null | undefined): boolean =>
  type === PaymentMethodTypeEnum.Card || type === PLATFORM;

export const getOneSignalStartSessionInAppMessage = (
  evse: Pick<EvseDetails, 'currentType'> | undefined,
  settings: GlobalSettings['oneSignal'],
  shouldSeeMessages: boolean,
) =>
  shouldSeeMessages && evse?.currentType && settings?.triggers?.[`startSession${evse.currentType.toUpperCase()}`]
    ? { triggerKey: 'start-session', triggerValue: evse.currentType }
    : undefined;
