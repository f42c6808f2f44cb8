import type {
  AllowanceTypeEnum,
  BankTransferTypeEnum,
  PaymentMethodCardNetworkEnum,
  PaymentMethodTypeEnum,
  PostPaidSessionsAccumulationEnum,
  SubscriptionTypeEnum,
  UserSubscriptionStatusEnum,
} from '../enumerations';
import type { TermConsentMap } from './content';
import type { Address, Amount, CountryCode, DateTime, LooseNumber } from './forms';
import type { PaymentTransaction } from './money';

export interface PostPaidBilling {
  isPostPaidExternalBillingEnabled?: boolean | null; // the operator bills outside the app
  isPostPaidAllowUserToSelectPaymentMethodEnabled?: boolean | null; // … or the user picks a stored method
}

/** The plan's own two switches, when there, go before the operator's. */
export interface SubscriptionPlan extends PostPaidBilling {
  id: number;
  name: string;
  description?: string;
  type: SubscriptionTypeEnum;
  price?: Amount; // per renewalCycle; 0: free
  currencyId: number;
  operatorCountry?: CountryCode;
  renewalCycle: 'monthly' | 'annually';
  feePerEachPersonalChargePoint?: Amount; // post-paid
  postPaidSessionsAccumulation?: PostPaidSessionsAccumulationEnum; // which sessions are billed: none, home, home and public
  allowanceType: AllowanceTypeEnum;
  allowances?: { ac?: number; dc?: number }; // kWh per period
  usageThreshold?: Amount; // fees above it are billed before the period ends
}

export interface UserSubscription {
  plan: SubscriptionPlan; // may be one that is no longer offered
  status: UserSubscriptionStatusEnum; // with an authentication still due the app shows "pending"
  endDate?: DateTime; // next billing, or the end of a cancelled one
  isCancelled?: boolean;
  shouldUseExternalBilling?: boolean;
  hasFailedPayment?: boolean; // opens "pay now" at once
  pendingTransaction?: PaymentTransaction | null;
  allowancesUsage?: { ac?: number; dc?: number }; // kWh used
  fees?: {
    totalAmount: { due: Amount };
    baseFeeAmount: { total: Amount };
    personalChargePointFeeAmount: { total: Amount };
    chargingFeeAmount: { total: Amount; paid: Amount; due: Amount };
  };
}

export interface SubscriptionSettings extends PostPaidBilling {
  userSubscription?: UserSubscription | null;
}

export type SubscriptionSettingsAnswer = SubscriptionSettings | []; // []: the operator has no subscriptions

export interface SubscriptionActivation {
  plan: number;
  paymentMethod?: number; // absent: billed outside, or free
  terms?: TermConsentMap;
}

export interface SubscriptionSessionHistoryEntry {
  sessionId: number;
  startDate: string; // shown as it stands
  name: string;
  totalAmount: LooseNumber;
  currencyId: LooseNumber;
  operatorCountry?: CountryCode;
  isPaid: boolean;
  totalEnergy: number; // Wh
  totalDuration: number; // seconds
}

export type BillingTypeEnum = 'internal' | 'external';

export interface SubscriptionBillingHistoryEntry {
  id: number;
  creationDate: string; // shown as it stands
  subscriptionPlanName: string;
  totalAmount: LooseNumber;
  currencyId: number;
  operatorCountry?: CountryCode;
  baseFeeAmount?: Amount;
  chargingFeeAmount?: Amount;
  receiptUrl?: Address | null; // PDF
  billingType?: BillingTypeEnum; // absent: no line "paid via"
  paymentMethodType?: PaymentMethodTypeEnum;
  paymentDetails?: {
    methodType?: PaymentMethodTypeEnum;
    cardNetwork?: PaymentMethodCardNetworkEnum;
    bankTransferType?: BankTransferTypeEnum;
    name?: string;
  };
  paymentMethodLast4?: string;
}
