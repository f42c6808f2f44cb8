import type { PaymentSheet as VendorSheet } from '@stripe/stripe-react-native';

/** Tells when the user has cancelled or a bank refused; exceptions are for the unexpected. */
export interface SheetAnswer {
  error?: SheetError;
}

export interface WalletAnswer extends SheetAnswer {
  paymentIntent?: { status: string };
}

export interface SheetError {
  /** "Canceled", "Failed" or another code of the vendor's. */
  code: string;
  message: string;
  localizedMessage?: string;
  stripeErrorCode?: string;
  declineCode?: string;
  type?: string;
}

export interface BankAccount {
  iban: string;
  billingDetails: { name: string; email: string };
}

export interface CardSheetSettings {
  clientSecret: string;
  merchantDisplayName: string;
  style: 'alwaysLight' | 'alwaysDark';
  primaryButtonLabel: string;
  appearance?: VendorSheet.AppearanceParams;
}

interface WalletPayment {
  merchantCountryCode: string;
  currencyCode: string;
  label: string;
  /** The price in whole units: "12.5". */
  amount: string;
  /** With Google Pay, no money moves. */
  isTest: boolean;
}

/** The payment processor's own screens. A client secret names the payment, or the method to be saved. */
export interface PaymentSheet {
  /** Call it before anything else, and again whenever the operator may have changed. */
  start(operator: { publishableKey: string; merchantIdentifier?: string }): Promise<void>;

  /** First prepare, then present. */
  prepareCard(settings: CardSheetSettings): Promise<SheetAnswer>;
  presentCard(): Promise<SheetAnswer>;
  /** Whether the user has left the sheet with a method that can be saved. */
  checkCard(clientSecret: string): Promise<SheetAnswer>;
  /** The user lets the operator debit this account from now on. */
  confirmMandate(clientSecret: string, account: BankAccount): Promise<SheetAnswer>;

  /** Has the user's bank confirm a payment. */
  authenticate(clientSecret: string): Promise<SheetAnswer>;
  /** Pays once from this account. */
  payByDebit(clientSecret: string, account: BankAccount): Promise<SheetAnswer>;

  /** Apple Pay or Google Pay, whichever the phone has. */
  isWalletSupported(googlePay?: { testEnv: boolean; existingPaymentMethodRequired: boolean }): Promise<boolean>;
  payWithWallet(clientSecret: string, payment: WalletPayment): Promise<WalletAnswer>;

  /** Whether the processor has the payment as made or on its way. Fails where the processor can't be reached. */
  isPaid(clientSecret: string): Promise<boolean>;

  /** Takes every link that reaches the app; true when the link came back from a bank. */
  takeReturnLink(url: string): Promise<boolean>;
}
