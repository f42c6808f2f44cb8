import {
  PaymentProcessorTypeEnum,
  type PaymentProcessorSettings,
  type SupportedBankTransferTypesEnum,
} from '@/backend_client';

export type ProcessorType = PaymentProcessorSettings['type'];

/** Whether the processor has screens of its own; the others have web pages. */
export const isPaymentProcessorWithSdk = (type?: ProcessorType | null): boolean =>
  type === PaymentProcessorTypeEnum.Stripe;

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
