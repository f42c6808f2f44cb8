/*
 * Declares the calls about money: payment methods, transactions, vouchers, top-ups, invoice
 * details and currencies. Calls typed `void` take the shape `anything`, since their callers read
 * nothing from the answer; the others name the shape of what they read. `offline` and `vouchers`
 * only point at entries of `payment`, so `payment` must stay above them: a `const` can't be read
 * before its declaration has run.
 */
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
import * as shapes from '../shapes/money';
import { anything, list, possiblyEmpty, record } from '../shapes/Shape';
import { endpoint, type NoMembers } from './endpoint';

/**
 * Adding a method takes two calls: the PUT answers a `PaymentMethodIntent`, which is one of the
 * payloads that the POST accepts. Deleting answers the remaining list, but changing the default
 * answers nothing, so the caller has to read the list again to see the new state. The calls on a
 * transaction share `paymentTransactionId`; the one ending in `/status` is typed to answer just
 * its `pspStatus`. Redeeming a voucher is marked `isOnce`, as a repeat would submit the same code
 * again.
 */
export const payment = {
  getProfilePaymentMethods: endpoint<NoMembers, PaymentMethod[]>(
    'GET /app/profile/payment_methods',
    list(shapes.paymentMethod),
    {
      wrapped: 'data',
    },
  ),
  /** The first step of adding a method; without a payload for any method but a SEPA mandate. */
  replaceProfilePaymentMethods: endpoint<
    { payload?: { methodType: PaymentMethodTypeEnum; bankTransferType?: BankTransferTypeEnum } },
    PaymentMethodIntent
  >('PUT /app/profile/payment_methods', record(), { argument: 'optional' }),
  createProfilePaymentMethods: endpoint<{ payload: PaymentMethodIntent | QorPayMethod }, void>(
    'POST /app/profile/payment_methods',
    anything,
    { argument: 'optional' },
  ),
  getProfileBankList: endpoint<NoMembers, BankListEntry[]>('GET /app/profile/bank-list', list(shapes.bank), {
    wrapped: 'data',
  }),
  /** Answers the methods that remain. */
  deleteProfilePaymentMethod: endpoint<{ id: number }, PaymentMethod[]>(
    'DELETE /app/profile/payment_methods/{id}',
    list(shapes.paymentMethod),
    {
      wrapped: 'data',
    },
  ),
  updateProfilePaymentMethod: endpoint<{ id: number; payload: { is_default: boolean } }, void>(
    'PATCH /app/profile/payment_methods/{id}',
    anything,
  ),
  createProfilePaymentMethodAuthorize: endpoint<{ payload?: unknown }, void>(
    'POST /app/profile/payment_methods/authorize',
    anything,
    { argument: 'optional' },
  ),
  getPaymentTransactionByPaymentTransactionId: endpoint<{ paymentTransactionId: number }, PaymentTransaction>(
    'GET /app/payment-transactions/{paymentTransactionId}',
    shapes.paymentTransaction,
  ),
  getPaymentTransactionByPaymentTransactionIdStatus: endpoint<
    { paymentTransactionId: number },
    { pspStatus: PspStatusEnum }
  >('GET /app/payment-transactions/{paymentTransactionId}/status', record()),
  updatePaymentTransactionCancelSca: endpoint<{ paymentTransactionId: number }, void>(
    'PATCH /app/payment-transactions/{paymentTransactionId}/cancel-sca',
    anything,
  ),
  updatePaymentTransactionMarkFailed: endpoint<
    { paymentTransactionId: number; payload: TransactionFailureReport },
    void
  >('PATCH /app/payment-transactions/{paymentTransactionId}/mark-failed', anything),
  getProfileBalanceHistory: endpoint<{ page?: number; perPage?: number }, Page<BalanceHistoryEntry>>(
    'GET /app/profile/balance_history',
    shapes.balanceHistory,
    { query: ['page', 'perPage'], argument: 'optional' },
  ),
  getProfileVouchers: endpoint<NoMembers, { timeLimited?: TimeLimitedVoucher[] }>(
    'GET /app/profile/vouchers',
    possiblyEmpty(shapes.vouchers),
  ),
  createProfileRedeemVoucher: endpoint<{ payload: { voucher: string } }, void>(
    'POST /app/profile/redeem_voucher',
    anything,
    {
      argument: 'optional',
      isOnce: true,
    },
  ),
};

/**
 * The same object as in `payment`, so a change to its path or options there applies here too.
 */
export const offline = {
  createProfilePaymentMethodAuthorize: payment.createProfilePaymentMethodAuthorize,
};

/**
 * A narrow view of `payment` for code that needs the vouchers alone.
 */
export const vouchers = {
  getProfileVouchers: payment.getProfileVouchers,
};

/**
 * Purchase and switching on auto top-up name a package by `top_up_id` in the path. Switching off
 * names none, so it can't be aimed at one package. Only the purchase is marked `isOnce`: sending
 * it twice could buy twice.
 */
export const topUps = {
  getTopUp: endpoint<NoMembers, TopUpPackage[]>('GET /app/top-up', list(shapes.topUpPackage)),
  getTopUpStatus: endpoint<NoMembers, TopUpStatus>('GET /app/top-up/status', possiblyEmpty(shapes.topUpStatus)),
  createTopUpPurchase: endpoint<{ top_up_id: number; payload: TopUpPurchasePayload }, TopUpPurchase>(
    'POST /app/top-up/{top_up_id}/purchase',
    possiblyEmpty(record()),
    { isOnce: true },
  ),
  createTopUpAutoTopUp: endpoint<{ top_up_id: number }, void>('POST /app/top-up/{top_up_id}/auto-top-up', anything),
  deleteTopUpAutoTopUp: endpoint<NoMembers, void>('DELETE /app/top-up/auto-top-up', anything),
};

/**
 * Reading may name an `operatorCountry`, which goes into the query; writing has no member for it.
 * Writing answers nothing, so the stored details have to be read back with `getInvoiceDetails`.
 */
export const invoices = {
  /** Field name → text, every field shown. */
  createInvoiceDetails: endpoint<{ payload: Record<string, string> }, void>('POST /app/invoice_details', anything, {
    argument: 'optional',
  }),
  getInvoiceDetails: endpoint<{ operatorCountry?: CountryCode }, InvoiceDetails>(
    'GET /app/invoice_details',
    shapes.invoiceDetails,
    { query: ['operatorCountry'], argument: 'optional' },
  ),
};

/**
 * Nothing here stores an answer: despite the group's name, this is declared like any other call.
 * It has no members to vary the request by.
 */
export const cache = {
  getCurrencies: endpoint<NoMembers, Currencies>('GET /app/currencies', shapes.currencies, { argument: 'optional' }),
};

/** The currencies themselves come from `cache`. */
export const currencies = {};
