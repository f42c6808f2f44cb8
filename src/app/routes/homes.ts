import type { ScreenName } from './ScreenName';

/**
 * The stack in which a screen opens for another part of the app. Other stacks may hold the same screen, so that their
 * own screens can open it in place.
 */
export const homes = {
  HomeDrawer: [
    'HomeTabs',
    'UserStack',
    'PaymentsStack',
    'MyBalanceStack',
    'ElectricityTaxReimbursementStack',
    'SubscriptionsStack',
    'Settings',
    'Favorites',
    'TermsOfService',
    'ChargingHistoryStack',
    'RedeemVoucher',
    'ViewTermsOfServiceStack',
    'AcceptPartnerInvite',
    'RfIdStack',
    'PcidStack',
    'VerifyEmail',
    'GenericWebView',
    'ReceiptPortal',
    'PersonalChargingRequestAccess',
    'PlayGround',
  ],
  HomeTabs: [
    'BLEInstallerStack',
    'PersonalChargingStack',
    'PublicChargingStack',
    'ActiveSessionStack',
    'ScanQRStack',
    'Help',
  ],
  PublicChargingStack: ['PublicChargingDrawer', 'PricesPrognosis', 'CrossOperatorTerms', 'EmbeddedWebApp'],
  PublicChargingDrawer: ['PublicCharging', 'StartChargingSession'],
  ActiveSessionStack: ['OngoingSessions', 'ActiveSession'],
  ScanQRStack: ['ScanQR'],
  PersonalChargingStack: ['PersonalCharging', 'VerifyPin', 'PersonalChargingConfigurationsStack'],
  PersonalChargingConfigurationsStack: ['PersonalChargingConfigurations', 'PersonalChargingConfigurationWifi'],
  BLEInstallerStack: ['BLEInstaller'],
  UserStack: ['UserProfile', 'UserDetails', 'UserInvoice', 'ChangePassword'],
  PaymentsStack: ['PaymentMethods', 'ProfileVerify'],
  MyBalanceStack: ['MyBalance', 'TopUpBalance', 'AutoTopUp'],
  ChargingHistoryStack: ['ChargingHistory', 'SessionSummary', 'PersonalCharginSessionSummary'],
  SubscriptionsStack: ['Subscriptions', 'CurrentSubscription'],
  ElectricityTaxReimbursementStack: ['ElectricityTaxReimbursement', 'BankDetailsForm'],
  ViewTermsOfServiceStack: ['ViewTermsOfService'],
  RfIdStack: ['RfId', 'EditRfIdTag'],
  PcidStack: ['Pcid'],
} as const satisfies Partial<Record<ScreenName, readonly ScreenName[]>>;

/** A screen that has a home. */
export type ScreenWithHome = (typeof homes)[keyof typeof homes][number];

const homeOf = new Map<string, string>(
  Object.entries(homes).flatMap(([home, names]) => names.map((name) => [name, home] as const)),
);

/** The routes that lead to a screen of the main area, outermost first, itself last. */
export const routeTo = (name: string): [string, ...string[]] => {
  const path: [string, ...string[]] = [name];
  for (let home = homeOf.get(name); home; home = homeOf.get(home)) path.unshift(home);
  return path;
};
