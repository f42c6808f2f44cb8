import {
  PaymentProcessorTypeEnum,
  type PaymentProcessorSettings,
  type SupportedBankTransferTypesEnum,
} from '@/backend_client';

export type ProcessorType = PaymentProcessorSettings['type'];

/** Processors with an SDK; all others are web pages. */
const PaymentProcessorWithSdkEnum = Object.freeze({ Stripe: PaymentProcessorTypeEnum.Stripe } as const);

export const isPaymentProcessorWithSdk = (type?: ProcessorType | null): boolean =>
  type === PaymentProcessorWithSdkEnum.Stripe;

export const isWorldline = (type?: ProcessorType | null): boolean =>
  type === PaymentProcessorTypeEnum.Worldline || type === 'Valina';

/** @public */
export const isBankOfGeorgia = (type?: ProcessorType | null): boolean =>
  type === PaymentProcessorTypeEnum.BankOfGeorgia;

export const supportsBankTransferType = (
  processor: PaymentProcessorSettings | null | undefined,
  type: SupportedBankTransferTypesEnum,
): boolean =>
  processor?.supportsBankTransfers === true && (processor.supportedBankTransferTypes?.includes(type) ?? false);
