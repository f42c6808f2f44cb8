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
  /** Null: signs in another way, or is a guest. */
  password: string | null;
  /** Set: a guest, known by the device alone. */
  deviceId: string | null;
  receiptEmail: ReceiptEmail | null;
  /** Which their latest request named: it counts before the one of the account. */
  countryInUse?: CountryCode;
  answeredTerms: TermConsentMap;

  paymentMethods: PaymentMethod[];
  /** Latest first, like every history here. */
  balanceHistory: BalanceHistoryEntry[];
  autoTopUpPackageId: number | null;
  vouchers: TimeLimitedVoucher[];
  subscription: UserSubscription | null;
  subscriptionBills: SubscriptionBillingHistoryEntry[];
  /** Those that a post-paid plan has gathered. */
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

/** As others see it. */
export const nameOf = ({ profile: { firstName, lastName, email } }: User): string =>
  [firstName, lastName].filter(Boolean).join(' ') || (email ?? 'Guest');
