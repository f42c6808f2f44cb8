import type { BankTransferTypeEnum, PaymentMethodTypeEnum, PspStatusEnum } from '../enumerations';
import type { CountryCode, Page } from '../records/forms';
import type {
  BalanceHistoryEntry,
  BankListEntry,
  Currencies,
  InvoiceDetails,
  PaymentMethod,
  PaymentMethodIntent,
  PaymentTransaction,
  QorPayMethod,
  TimeLimitedVoucher,
  TopUpPackage,
  TopUpPurchase,
  TopUpPurchasePayload,
  TopUpStatus,
  TransactionFailureReport,
} from '../records/money';
import { endpoint, type NoMembers } from './endpoint';

export const payment = {
  getProfilePaymentMethods: endpoint<NoMembers, PaymentMethod[]>('GET /app/profile/payment_methods', {
    wrapped: 'data',
  }),
  /** The first step of adding a method; without a payload for any method but a SEPA mandate. */
  replaceProfilePaymentMethods: endpoint<
    { payload?: { methodType: PaymentMethodTypeEnum; bankTransferType?: BankTransferTypeEnum } },
    PaymentMethodIntent
  >('PUT /app/profile/payment_methods', { argument: 'optional' }),
  createProfilePaymentMethods: endpoint<{ payload: PaymentMethodIntent | QorPayMethod }, void>(
    'POST /app/profile/payment_methods',
    { argument: 'optional' },
  ),
  getProfileBankList: endpoint<NoMembers, BankListEntry[]>('GET /app/profile/bank-list', { wrapped: 'data' }),
  /** Answers the methods that remain. */
  deleteProfilePaymentMethod: endpoint<{ id: number }, PaymentMethod[]>('DELETE /app/profile/payment_methods/{id}', {
    wrapped: 'data',
  }),
  updateProfilePaymentMethod: endpoint<{ id: number; payload: { is_default: boolean } }, void>(
    'PATCH /app/profile/payment_methods/{id}',
  ),
  createProfilePaymentMethodAuthorize: endpoint<{ payload?: unknown }, void>(
    'POST /app/profile/payment_methods/authorize',
    { argument: 'optional' },
  ),
  getPaymentTransactionByPaymentTransactionId: endpoint<{ paymentTransactionId: number }, PaymentTransaction>(
    'GET /app/payment-transactions/{paymentTransactionId}',
  ),
  getPaymentTransactionByPaymentTransactionIdStatus: endpoint<
    { paymentTransactionId: number },
    { pspStatus: PspStatusEnum }
  >('GET /app/payment-transactions/{paymentTransactionId}/status'),
  updatePaymentTransactionCancelSca: endpoint<{ paymentTransactionId: number }, void>(
    'PATCH /app/payment-transactions/{paymentTransactionId}/cancel-sca',
  ),
  updatePaymentTransactionMarkFailed: endpoint<
    { paymentTransactionId: number; payload: TransactionFailureReport },
    void
  >('PATCH /app/payment-transactions/{paymentTransactionId}/mark-failed'),
  getProfileBalanceHistory: endpoint<{ page?: number; perPage?: number }, Page<BalanceHistoryEntry>>(
    'GET /app/profile/balance_history',
    { query: ['page', 'perPage'], argument: 'optional' },
  ),
  getProfileVouchers: endpoint<NoMembers, { timeLimited?: TimeLimitedVoucher[] }>('GET /app/profile/vouchers'),
  createProfileRedeemVoucher: endpoint<{ payload: { voucher: string } }, void>('POST /app/profile/redeem_voucher', {
    argument: 'optional',
  }),
};

export const offline = {
  createProfilePaymentMethodAuthorize: payment.createProfilePaymentMethodAuthorize,
};

export const vouchers = {
  getProfileVouchers: payment.getProfileVouchers,
};

export const topUps = {
  getTopUp: endpoint<NoMembers, TopUpPackage[]>('GET /app/top-up'),
  getTopUpStatus: endpoint<NoMembers, TopUpStatus>('GET /app/top-up/status'),
  createTopUpPurchase: endpoint<{ top_up_id: number; payload: TopUpPurchasePayload }, TopUpPurchase>(
    'POST /app/top-up/{top_up_id}/purchase',
  ),
  createTopUpAutoTopUp: endpoint<{ top_up_id: number }, void>('POST /app/top-up/{top_up_id}/auto-top-up'),
  deleteTopUpAutoTopUp: endpoint<NoMembers, void>('DELETE /app/top-up/auto-top-up'),
};

export const invoices = {
  /** Field name → text, every field shown. */
  createInvoiceDetails: endpoint<{ payload: Record<string, string> }, void>('POST /app/invoice_details', {
    argument: 'optional',
  }),
  getInvoiceDetails: endpoint<{ operatorCountry?: CountryCode }, InvoiceDetails>('GET /app/invoice_details', {
    query: ['operatorCountry'],
    argument: 'optional',
  }),
};

export const cache = {
  getCurrencies: endpoint<NoMembers, Currencies>('GET /app/currencies', { argument: 'optional' }),
};

/** The currencies themselves come from `cache`. */
export const currencies = {};
