import type {
  BalanceHistoryEntry,
  BankDetails,
  ContractCertificateRequest,
  CountryCode,
  FavoriteEntry,
  PaymentMethod,
  Profile,
  ReceiptEmail,
  ReimbursementReport,
  RfIdTag,
  SubscriptionBillingHistoryEntry,
  SubscriptionSessionHistoryEntry,
  TermConsentMap,
  TimeLimitedVoucher,
  UserSubscription,
} from '@/backend_client';

export interface User {
  profile: Profile;
  /** Null for guests, and for users who sign in another way. */
  password: string | null;
  /** Only guests have one: nothing else is known of them. */
  deviceId: string | null;
  receiptEmail: ReceiptEmail | null;
  /** The country that their latest request named; it counts before that of the account. */
  countryInUse?: CountryCode;
  answeredTerms: TermConsentMap;

  paymentMethods: PaymentMethod[];
  /** Latest first, like every history here. */
  balanceHistory: BalanceHistoryEntry[];
  autoTopUpPackageId: number | null;
  vouchers: TimeLimitedVoucher[];
  subscription: UserSubscription | null;
  subscriptionBills: SubscriptionBillingHistoryEntry[];
  /** Sessions on the bill of a post-paid plan. */
  subscriptionSessions: SubscriptionSessionHistoryEntry[];
  invoiceDetails: Record<string, string | null> | null;
  bankDetails: BankDetails;
  reimbursementReports: ReimbursementReport[];

  favourites: FavoriteEntry[];
  idTags: RfIdTag[];
  certificates: ContractCertificateRequest[];
  /** Set while a charger waits for a card of this user. */
  cancelReading?: () => void;
}

export const newUser = (profile: Profile, more: Partial<User> = {}): User => ({
  profile: { locale: 'en', partnerIds: [], userGroupIds: [], balances: [], ...profile },
  password: null,
  deviceId: null,
  receiptEmail: null,
  answeredTerms: {},
  paymentMethods: [],
  balanceHistory: [],
  autoTopUpPackageId: null,
  vouchers: [],
  subscription: null,
  subscriptionBills: [],
  subscriptionSessions: [],
  invoiceDetails: null,
  bankDetails: { bank_iban: null, bank_name: null, bank_address: null },
  reimbursementReports: [],
  favourites: [],
  idTags: [],
  certificates: [],
  ...more,
});

/** The name that others see. */
export const nameOf = ({ profile: { firstName, lastName, email } }: User): string =>
  [firstName, lastName].filter(Boolean).join(' ') || (email ?? 'Guest');
