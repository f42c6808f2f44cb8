import type { Translate } from '@/app/localisation/texts';
import type { TextKey } from '@/app/localisation/TextKey';
import type { Leaf } from '@/app/routes/RouteParameters';

export type Title = TextKey | ((t: Translate) => string);

interface Screen {
  /** The title in its header; a stack may set another, and so may the screen itself by `navigation.setOptions`. */
  title?: Title;
  /** Loads its code when the screen first opens. The props of the component are the parameters of the route. */
  load: () => Promise<{ default: unknown }>;
  /** The screens that follow it. Their code is loaded while this one is open, as the network may be gone later. */
  next?: readonly Leaf[];
}

/**
 * Every screen of the app. `stacks/` and the folders beside it tell where each opens; one that other parts of the app
 * open by `navigateTo` also has a line in `@/app/routes/homes`.
 */
const rows = {
  // Signing in
  SelectOperatorCountry: { load: () => import('@/features/operator_country/screens/SelectOperatorCountryScreen') },
  Login: {
    load: () => import('@/features/auth/screens/LoginScreen'),
    next: ['WelcomeBack', 'SignUp', 'LoginLinkConfirmation', 'ForgottenPassword', 'Terms', 'AdHocTerms'],
  },
  Logout: { load: () => import('@/features/auth/screens/LogoutScreen') },
  WelcomeBack: { load: () => import('@/features/auth/screens/WelcomeBackScreen') },
  LoginLinkConfirmation: { load: () => import('@/features/auth/screens/LoginLinkConfirmationScreen') },
  PendingLoginLink: { load: () => import('@/features/auth/screens/PendingLoginScreen') },
  ResetPassword: { title: 'reset_password:title', load: () => import('@/features/auth/screens/ResetPasswordScreen') },
  SsoAuth0Login: { load: () => import('@/features/auth/screens/SsoAuth0LoginScreen') },
  SsoTuvoLogin: { load: () => import('@/features/auth/screens/SsoTuvoLoginScreen') },
  ForgottenPassword: {
    title: 'forgotten:title',
    load: () => import('@/features/auth/screens/ForgottenPasswordScreen'),
  },
  SignUp: { load: () => import('@/features/auth/screens/SignUpScreen') },
  Terms: { title: 'accept-terms-of-use:title', load: () => import('@/features/auth/screens/TermsScreen') },
  TermsOfService: { title: 'terms:title', load: () => import('@/features/auth/screens/TermsOfServiceScreen') },
  AdHocTerms: { title: 'terms:title', load: () => import('@/features/auth/screens/AdHocTermsScreen') },
  ViewTermsOfService: {
    title: 'accept-terms-of-use:title',
    load: () => import('@/features/auth/screens/ViewTermsOfServiceScreen'),
  },

  // Finding a charger and starting
  PublicCharging: { title: 'nav:map-tab-label', load: () => import('@/features/map/screens/PublicChargingScreen') },
  Favorites: { title: 'favorites:title', load: () => import('@/features/map/screens/FavoritesScreen') },
  StartChargingSession: {
    title: 'session:start.title',
    load: () => import('@/features/start_session/screens/StartChargingSessionScreen'),
    next: ['ActiveSession', 'SessionSummary'],
  },
  PricesPrognosis: {
    title: 'session:start.pricing.prognosis-title',
    load: () => import('@/features/tariffs/screens/PricesPrognosisScreen'),
  },
  AdHocChargingSteps: {
    title: 'session:start.ad-hoc-charging-steps-title',
    load: () => import('@/features/start_session/screens/AdHocChargingStepsScreen'),
  },
  CrossOperatorTerms: {
    title: 'accept-terms-of-use:title',
    load: () => import('@/features/start_session/screens/CrossOperatorTermsScreen'),
  },
  ScanQR: { title: 'rfids:titles.scan', load: () => import('@/features/start_session/screens/ScanQRScreen') },

  // Charging and paying for it
  OngoingSessions: {
    title: 'session:running.sessions-title',
    load: () => import('@/features/active_session/screens/OngoingSessionsScreen'),
  },
  ActiveSession: {
    title: 'session:running.session-title',
    load: () => import('@/features/active_session/screens/ActiveSessionScreen'),
    next: ['SessionSummary'],
  },
  SessionSummary: {
    title: 'session:summary.title',
    load: () => import('@/features/session_summary/screens/SessionSummaryScreen'),
  },
  ChargingHistory: {
    title: 'menu:items.history',
    load: () => import('@/features/session_summary/screens/ChargingHistoryScreen'),
  },
  ChangeSessionPaymentMethod: {
    title: 'payment_session_methods:title',
    load: () => import('@/features/session_summary/screens/ChangeSessionPaymentMethodScreen'),
  },
  PaymentSessionMethods: {
    title: 'payment_session_methods:title',
    load: () => import('@/features/payments/screens/PaymentSessionMethodsScreen'),
  },
  PaymentSessionCards: {
    title: 'payment_session_methods:title',
    load: () => import('@/features/payments/screens/PaymentSessionCardsScreen'),
  },
  PayWithPseBankTransfer: {
    title: 'bank-transfer:bank-list.title',
    load: () => import('@/features/payments/screens/PayWithPseBankTransferScreen'),
  },
  PayWithSepaBankTransfer: {
    title: 'bank-transfer:sepa.title',
    load: () => import('@/features/payments/screens/PayWithSepaBankTransferScreen'),
  },
  ConfirmScaWebView: {
    title: 'payment-transaction-sca:title',
    load: () => import('@/features/payments/screens/ConfirmScaWebViewScreen'),
  },

  // Payment methods and wallet
  PaymentMethods: {
    title: 'payment_methods:title',
    load: () => import('@/features/payments/screens/PaymentMethodsScreen'),
  },
  AddCardPaymentMethod: {
    title: 'payment_methods:add_type.add_card_payment',
    load: () => import('@/features/payments/screens/AddCardPaymentMethodScreen'),
  },
  AddStripePaymentMethodChoice: {
    title: 'payment_methods:add_type.title',
    load: () => import('@/features/payments/screens/AddStripePaymentMethodChoiceScreen'),
  },
  AddSepaTokenizedBankTransfer: {
    title: 'bank-transfer:sepa.title',
    load: () => import('@/features/payments/screens/AddSepaTokenizedBankTransferScreen'),
  },
  MyBalance: { title: 'wallet:title', load: () => import('@/features/payments/screens/MyBalanceScreen') },
  TopUpBalance: { title: 'top-up-package:title', load: () => import('@/features/payments/screens/TopUpBalanceScreen') },
  SelectTopUpPaymentMethods: {
    title: 'top-up-package:select_payment_methods_title',
    load: () => import('@/features/payments/screens/SelectTopUpPaymentMethodsScreen'),
  },
  AutoTopUp: { title: 'top-up-package:title_auto', load: () => import('@/features/payments/screens/AutoTopUpScreen') },
  ExternalTopUpBalance: {
    title: 'top-up-package:title',
    load: () => import('@/features/payments/screens/ExternalTopUpBalanceScreen'),
  },
  RedeemVoucher: { title: 'redeem:title', load: () => import('@/features/payments/screens/RedeemVoucherScreen') },

  // Charging at home
  PersonalCharging: {
    title: 'session:running.charging',
    load: () => import('@/features/home_charging/screens/PersonalChargingScreen'),
  },
  VerifyPin: {
    title: 'personalAssets:verifyPin.verify-title',
    load: () => import('@/features/home_charging/screens/VerifyPinScreen'),
  },
  PersonalCharginSessionSummary: {
    title: 'session:summary.title',
    load: () => import('@/features/home_charging/screens/PersonalCharginSessionSummaryScreen'),
  },
  // This screen names itself after the mode that it sets up.
  PersonalChargingSMARTConfiguration: {
    title: () => '-',
    load: () => import('@/features/charger_configuration/screens/PersonalChargingSMARTConfigurationScreen'),
  },
  PersonalChargingSecurityEvents: {
    title: 'personalAssets:configuration.security-event',
    load: () => import('@/features/home_charging/screens/PersonalChargingSecurityEventsScreen'),
  },
  PersonalChargingFirmwareUpdate: {
    title: 'personalAssets:configuration.settings.title.firmware-update',
    load: () => import('@/features/home_charging/screens/PersonalChargingFirmwareUpdateScreen'),
  },
  PersonalChargingSharedAccess: {
    title: 'personalAssets:sharing.title',
    load: () => import('@/features/home_charging/screens/PersonalChargingSharedAccessScreen'),
  },
  PersonalChargingShareQrCode: {
    title: 'personalAssets:sharing.title',
    load: () => import('@/features/home_charging/screens/PersonalChargingShareQrCodeScreen'),
  },
  PersonalChargingRequestAccess: {
    load: () => import('@/features/home_charging/screens/PersonalChargingRequestAccessScreen'),
  },
  PersonalChargingConfigurations: {
    title: 'personalAssets:configuration.title',
    load: () => import('@/features/charger_configuration/screens/PersonalChargingConfigurationsScreen'),
  },
  PersonalChargingConfigurationName: {
    title: 'personalAssets:configuration.input-texts.name',
    load: () => import('@/features/charger_configuration/screens/PersonalChargingConfigurationNameScreen'),
  },
  PersonalChargingConfigurationLocation: {
    title: 'personalAssets:configuration.input-texts.location',
    load: () => import('@/features/charger_configuration/screens/PersonalChargingConfigurationLocationScreen'),
  },
  PersonalChargingConfigurationPowerManagement: {
    title: 'personalAssets:configuration.settings.title.power_management',
    load: () => import('@/features/charger_configuration/screens/PersonalChargingConfigurationPowerManagementScreen'),
  },
  PersonalChargingConfigurationAuthentication: {
    title: 'personalAssets:configuration.settings.title.authentication',
    load: () => import('@/features/charger_configuration/screens/PersonalChargingConfigurationAuthenticationScreen'),
  },
  PersonalChargingConfigurationLED: {
    title: 'personalAssets:configuration.settings.title.led_ring',
    load: () => import('@/features/charger_configuration/screens/PersonalChargingConfigurationLEDScreen'),
  },
  PersonalChargingConfigurationPin: {
    title: 'personalAssets:configuration.input-texts.change-pin',
    load: () => import('@/features/charger_configuration/screens/PersonalChargingConfigurationPinScreen'),
  },
  PersonalChargingConfigurationConnectorLock: {
    title: 'personalAssets:configuration.settings.title.connector-lock',
    load: () => import('@/features/charger_configuration/screens/PersonalChargingConfigurationConnectorLockScreen'),
  },
  PersonalChargingConfigurationPhoto: {
    title: 'personalAssets:configuration.input-texts.photo',
    load: () => import('@/features/charger_configuration/screens/PersonalChargingConfigurationPhotoScreen'),
  },
  PersonalChargingConfigurationWifi: {
    title: 'personalAssets:configuration.settings.title.wi-fi',
    load: () => import('@/features/charger_configuration/screens/PersonalChargingConfigurationWifiScreen'),
  },

  // Installing chargers
  BLEInstaller: {
    title: 'ble-installer:main.tab-label',
    load: () => import('@/features/charger_configuration/screens/BLEInstallerScreen'),
  },
  BLEInstallerVerifyPin: {
    title: 'ble-installer:enter-pin.title',
    load: () => import('@/features/charger_configuration/screens/BLEInstallerVerifyPinScreen'),
  },
  BLEInstallerConfigurations: {
    title: 'ble-installer:configuration.title',
    load: () => import('@/features/charger_configuration/screens/BLEInstallerConfigurationsScreen'),
  },
  BLEInstallerConfigurationPowerManagement: {
    title: 'personalAssets:configuration.settings.title.power_management',
    load: () => import('@/features/charger_configuration/screens/BLEInstallerConfigurationPowerManagementScreen'),
  },

  // Cards, certificates and subscriptions
  RfId: { title: 'menu:items.rfidCards', load: () => import('@/features/charging_ids/screens/RfIdScreen') },
  RfIdSetupInstructions: {
    title: 'rfids:titles.add',
    load: () => import('@/features/charging_ids/screens/RfIdSetupInstructionsScreen'),
  },
  ReadRfIdTag: { title: 'rfids:titles.read', load: () => import('@/features/charging_ids/screens/ReadRfIdTagScreen') },
  CompleteRfIdTagSetup: {
    title: 'rfids:titles.setup',
    load: () => import('@/features/charging_ids/screens/CompleteRfIdTagSetupScreen'),
  },
  RfIdManualCreate: {
    title: 'rfids:titles.setup',
    load: () => import('@/features/charging_ids/screens/RfIdManualCreateScreen'),
  },
  EditRfIdTag: { title: 'rfids:titles.edit', load: () => import('@/features/charging_ids/screens/EditRfIdTagScreen') },
  Pcid: { title: 'pcid:page-title', load: () => import('@/features/charging_ids/screens/PcidScreen') },
  AddPcid: { title: 'pcid:add-title', load: () => import('@/features/charging_ids/screens/AddPcidScreen') },
  EditPcid: { title: 'pcid:edit-title', load: () => import('@/features/charging_ids/screens/EditPcidScreen') },
  PcidEmaids: { title: 'pcid:emaids-title', load: () => import('@/features/charging_ids/screens/PcidEmaidsScreen') },
  Subscriptions: {
    title: 'subscriptionPlans:title-subscriptions',
    load: () => import('@/features/subscriptions/screens/SubscriptionsScreen'),
  },
  CurrentSubscription: {
    title: 'subscriptionPlans:your_subscription_plan',
    load: () => import('@/features/subscriptions/screens/CurrentSubscriptionScreen'),
  },
  SelectPaymentForSubscription: {
    title: 'payment_methods:title',
    load: () => import('@/features/subscriptions/screens/SelectPaymentForSubscriptionScreen'),
  },
  ChargingFees: {
    title: 'subscriptionPlans:charging_fees',
    load: () => import('@/features/subscriptions/screens/ChargingFeesScreen'),
  },
  SubscriptionsBillingHistory: {
    title: 'subscriptionPlans:history.title',
    load: () => import('@/features/subscriptions/screens/SubscriptionsBillingHistoryScreen'),
  },

  // The user's account and the app
  UserProfile: { title: 'profile:title', load: () => import('@/features/account/screens/ProfileScreen') },
  UserDetails: { title: 'profile:edit_title', load: () => import('@/features/auth/screens/DetailsScreen') },
  UserInvoice: {
    title: 'invoices:edit-details-title',
    load: () => import('@/features/session_summary/screens/InvoiceScreen'),
  },
  ChangePassword: { title: 'password:title', load: () => import('@/features/account/screens/ChangePasswordScreen') },
  ProfileVerify: { title: 'verify:profile', load: () => import('@/features/auth/screens/ProfileVerifyScreen') },
  VerifyEmail: {
    title: (t) => t('verify:verify-title', { component: t('verify:email').toLocaleLowerCase() }),
    load: () => import('@/features/auth/screens/VerifyEmailScreen'),
  },
  AddPartner: {
    title: (t) => t('add-partner:title', { partnerLabel: t('add-partner:default-label') }),
    load: () => import('@/features/auth/screens/AddPartnerScreen'),
  },
  AcceptPartnerInvite: {
    title: 'invite:title',
    load: () => import('@/features/auth/screens/AcceptPartnerInviteScreen'),
  },
  ElectricityTaxReimbursement: {
    title: 'electricityTaxReimbursement:title',
    load: () => import('@/features/electricity_tax_reimbursement/screens/ElectricityTaxReimbursementScreen'),
  },
  BankDetailsForm: {
    title: 'profile:bank_details_title',
    load: () => import('@/features/electricity_tax_reimbursement/screens/BankDetailsFormScreen'),
  },
  Settings: { title: 'settings:title', load: () => import('@/features/account/screens/SettingsScreen') },
  Help: { title: 'info-center:tab-label', load: () => import('@/features/account/screens/InfoScreen') },

  // Pages from outside
  GenericWebView: { load: () => import('@/shared/web_pages/GenericWebViewScreen') },
  ReceiptPortal: {
    title: 'session:summary.receipt-portal.title',
    load: () => import('@/shared/web_pages/ReceiptPortalScreen'),
  },
  EmbeddedWebApp: { load: () => import('@/features/embedded_web_apps/screens/EmbeddedWebAppScreen') },

  // For testers
  PlayGround: { title: () => 'PlayGround', load: () => import('@/design_system/docs/DesignSystemScreen') },
} satisfies Record<Leaf, Screen>;

export const screens: Readonly<Record<Leaf, Screen>> = rows;

type Component<Name extends Leaf> = Awaited<ReturnType<(typeof rows)[Name]['load']>>['default'];
type PropsOf<Type> = Type extends () => void ? object : Type extends (props: infer Props) => void ? Props : never;

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters extends Readonly<{ [Name in Leaf]: PropsOf<Component<Name>> }> {}
}
