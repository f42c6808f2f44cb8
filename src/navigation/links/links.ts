import { RegexMatchers } from '@/app/routes/RegexMatchers';
import type { Holder, Leaf } from '@/app/routes/RouteParameters';
import { pageAsked } from '@/shared/web_pages/pageAsked';

import { isOwnPage } from './publicHost';

/** Where the reader of a link may be: at the sign-in, or in the main area as a guest or with an account. */
export type Reader = 'signedOut' | 'guest' | 'chargingGuest' | 'user';

export interface Link {
  /** The app's own address of the screen, with the parameters that it takes. */
  path: string;
  /** How the backend writes the address; what is caught stands for the parameters. */
  sentAs?: readonly RegExp[];
  /** The screen wants to have the link itself, not what was caught. */
  isKeptWhole?: true;
  screen: Leaf;
  /** The stack that holds the screen, when not its home. */
  within?: Holder;
  opensFor: readonly Reader[];
  /** "stoppedCar": it would take a guest's token, the only way to stop their car. */
  needs?: 'wallet' | 'stoppedCar';
  /** If new terms take the screen away soon after it has opened, it opens once more when they are settled. */
  opensAgain?: true;
  /** Anyone can send a link: these parameters may be shown. */
  mayOpen?: (parameters: { source?: unknown; href?: unknown }) => boolean;
}

const everyone: readonly Reader[] = ['signedOut', 'guest', 'chargingGuest', 'user'];
const inMainArea: readonly Reader[] = ['guest', 'chargingGuest', 'user'];
/** A guest who charges has a session to look at, and no account. */
const withSessions: readonly Reader[] = ['chargingGuest', 'user'];
/** To guests the backend would refuse these, and tell of a session that has expired. */
const withAccount: readonly Reader[] = ['user'];
const withoutAccount: readonly Reader[] = ['signedOut', 'guest', 'chargingGuest'];

/** Every link that opens the app. The first that fits counts. */
export const links: readonly Link[] = [
  {
    path: 'scanQR/:qrCode?',
    sentAs: [RegexMatchers.CsInterchange, RegexMatchers.PublicPrivateCharging],
    screen: 'ScanQR',
    opensAgain: true,
    opensFor: inMainArea,
  },
  {
    path: 'share-code/:code',
    sentAs: [RegexMatchers.PersonalChargingRequestAccess],
    screen: 'PersonalChargingRequestAccess',
    opensFor: withAccount,
  },
  {
    path: 'redeemVoucher/:voucher?',
    sentAs: [RegexMatchers.Voucher, RegexMatchers.Voucher_V2],
    screen: 'RedeemVoucher',
    opensFor: withAccount,
  },
  { path: 'user', sentAs: [RegexMatchers.UserProfile], screen: 'UserProfile', opensFor: withAccount },
  { path: 'user/details', screen: 'UserDetails', opensFor: withAccount },
  { path: 'user/invoice', screen: 'UserInvoice', opensFor: withAccount },
  { path: 'user/changePassword', screen: 'ChangePassword', opensFor: withAccount },
  { path: 'payments', sentAs: [RegexMatchers.PaymentMethods], screen: 'PaymentMethods', opensFor: withAccount },
  {
    path: 'myBalance/topUpBalance/:packageId?/:paymentId?',
    sentAs: [RegexMatchers.TopUpPackages],
    screen: 'TopUpBalance',
    opensFor: withAccount,
    needs: 'wallet',
  },
  {
    path: 'myBalance',
    sentAs: [RegexMatchers.BalanceHistory],
    screen: 'MyBalance',
    opensFor: withAccount,
    needs: 'wallet',
  },
  { path: 'myBalance/autoTopUp', screen: 'AutoTopUp', opensFor: withAccount, needs: 'wallet' },
  { path: 'myBalance/userInvoice', screen: 'UserInvoice', within: 'MyBalanceStack', opensFor: withAccount },
  {
    path: 'chargingHistory',
    sentAs: [RegexMatchers.ChargingHistory],
    screen: 'ChargingHistory',
    opensFor: withAccount,
  },
  { path: 'settings', sentAs: [RegexMatchers.Settings], screen: 'Settings', opensFor: inMainArea },
  { path: 'favorites', screen: 'Favorites', opensFor: withAccount },
  { path: 'help', screen: 'Help', opensFor: inMainArea },
  {
    path: 'termsOfService/:termId?',
    sentAs: [RegexMatchers.TermsOfService],
    screen: 'ViewTermsOfService',
    opensFor: inMainArea,
  },
  {
    path: 'chargingHistory/sessionSummary/:sessionId',
    sentAs: [RegexMatchers.SessionSummary],
    screen: 'SessionSummary',
    opensFor: withSessions,
  },
  {
    path: 'acceptPartnerInvite/:code',
    sentAs: [RegexMatchers.PartnerInvite],
    screen: 'AcceptPartnerInvite',
    opensFor: withAccount,
  },
  {
    path: 'loginLink/:loginCode',
    sentAs: [RegexMatchers.PendingLoginLink],
    screen: 'PendingLoginLink',
    within: 'UserStack',
    opensFor: withoutAccount,
    needs: 'stoppedCar',
  },
  {
    path: 'user/loginLink/:loginCode',
    screen: 'PendingLoginLink',
    within: 'UserStack',
    opensFor: withoutAccount,
    needs: 'stoppedCar',
  },
  {
    path: 'reset/:resetCode',
    sentAs: [RegexMatchers.ResetPassword],
    screen: 'ResetPassword',
    opensFor: ['signedOut'],
  },
  {
    path: 'verifyEmail/:emailLink',
    sentAs: [RegexMatchers.VerifyEmail],
    isKeptWhole: true,
    screen: 'VerifyEmail',
    opensFor: inMainArea,
  },
  {
    path: 'receiptPortal/:href',
    sentAs: [RegexMatchers.ReceiptPortal],
    isKeptWhole: true,
    screen: 'ReceiptPortal',
    opensFor: everyone,
    // Under the operator's name stands no page of somebody else.
    mayOpen: ({ href }) => isOwnPage(String(href)),
  },
  {
    path: 'genericWebView/:source',
    screen: 'GenericWebView',
    opensFor: everyone,
    // The address was encoded twice, and still is once. Only web addresses may open: others start programs.
    mayOpen: ({ source }) => pageAsked(String(source), false) !== null,
  },
];
