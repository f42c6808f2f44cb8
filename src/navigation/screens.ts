import type { ComponentType } from 'react';

import type { Translate } from '@/app/localisation/texts';
import type { TextKey } from '@/app/localisation/TextKey';
import type { Leaf, ScreenProps } from '@/app/routes/RouteParameters';

export type Title = TextKey | ((t: Translate) => string);

interface Screen<Name extends Leaf> {
  /** The title in its header; a stack may set another, and so may the screen itself by `navigation.setOptions`. */
  title?: Title;
  /** Loads its code when the screen first opens. */
  load: () => Promise<ComponentType<ScreenProps<Name>>>;
  /** The screens that follow it. Their code is loaded while this one is open, as the network may be gone later. */
  next?: readonly Leaf[];
}

/**
 * Every screen of the app. `stacks/` and the folders beside it tell where each opens; one that other parts of the app
 * open by `navigateTo` also has a line in `@/app/routes/homes`.
 */
export const screens: { readonly [Name in Leaf]: Screen<Name> } = {
  // Signing in
  SelectOperatorCountry: {
    load: async () =>
      (await import('@/features/operator_country/screens/SelectOperatorCountryScreen')).SelectOperatorCountryScreen,
  },
  Login: {
    load: async () => (await import('@/features/auth/screens/LoginScreen')).LoginScreen,
    next: ['WelcomeBack', 'SignUp', 'LoginLinkConfirmation', 'ForgottenPassword', 'Terms', 'AdHocTerms'],
  },
  Logout: {
    load: async () => (await import('@/features/auth/screens/LogoutScreen')).LogoutScreen,
  },
  WelcomeBack: {
    load: async () => (await import('@/features/auth/screens/WelcomeBackScreen')).WelcomeBackScreen,
  },
  LoginLinkConfirmation: {
    load: async () => (await import('@/features/auth/screens/LoginLinkConfirmationScreen')).LoginLinkConfirmationScreen,
  },
  PendingLoginLink: {
    load: async () => (await import('@/features/auth/screens/PendingLoginScreen')).PendingLoginScreen,
  },
  ResetPassword: {
    title: 'reset_password:title',
    load: async () => (await import('@/features/auth/screens/ResetPasswordScreen')).ResetPasswordScreen,
  },
  SsoAuth0Login: {
    load: async () => (await import('@/features/auth/screens/SsoAuth0LoginScreen')).SsoAuth0LoginScreen,
  },
  SsoTuvoLogin: {
    load: async () => (await import('@/features/auth/screens/SsoTuvoLoginScreen')).SsoTuvoLoginScreen,
  },
  ForgottenPassword: {
    title: 'forgotten:title',
    load: async () => (await import('@/features/auth/screens/ForgottenPasswordScreen')).ForgottenPasswordScreen,
  },
  SignUp: {
    load: async () => (await import('@/features/auth/screens/SignUpScreen')).SignUpScreen,
  },
  Terms: {
    title: 'accept-terms-of-use:title',
    load: async () => (await import('@/features/auth/screens/TermsScreen')).TermsScreen,
  },
  TermsOfService: {
    title: 'terms:title',
    load: async () => (await import('@/features/auth/screens/TermsOfServiceScreen')).TermsOfServiceScreen,
  },
  AdHocTerms: {
    title: 'terms:title',
    load: async () => (await import('@/features/auth/screens/AdHocTermsScreen')).AdHocTermsScreen,
  },
  ViewTermsOfService: {
    title: 'accept-terms-of-use:title',
    load: async () => (await import('@/features/auth/screens/ViewTermsOfServiceScreen')).ViewTermsOfServiceScreen,
  },

  // Finding a charger and starting
  PublicCharging: {
    title: 'nav:map-tab-label',
    load: async () => (await import('@/features/map/screens/PublicChargingScreen')).PublicChargingScreen,
  },
  Favorites: {
    title: 'favorites:title',
    load: async () => (await import('@/features/map/screens/FavoritesScreen')).FavoritesScreen,
  },
  StartChargingSession: {
    title: 'session:start.title',
    load: async () =>
      (await import('@/features/start_session/screens/StartChargingSessionScreen')).StartChargingSessionScreen,
    next: ['ActiveSession', 'SessionSummary'],
  },
  PricesPrognosis: {
    title: 'session:start.pricing.prognosis-title',
    load: async () => (await import('@/features/tariffs/screens/PricesPrognosisScreen')).PricesPrognosisScreen,
  },
  AdHocChargingSteps: {
    title: 'session:start.ad-hoc-charging-steps-title',
    load: async () =>
      (await import('@/features/start_session/screens/AdHocChargingStepsScreen')).AdHocChargingStepsScreen,
  },
  CrossOperatorTerms: {
    title: 'accept-terms-of-use:title',
    load: async () =>
      (await import('@/features/start_session/screens/CrossOperatorTermsScreen')).CrossOperatorTermsScreen,
  },
  ScanQR: {
    title: 'rfids:titles.scan',
    load: async () => (await import('@/features/start_session/screens/ScanQRScreen')).ScanQRScreen,
  },

  // Charging and paying for it
  OngoingSessions: {
    title: 'session:running.sessions-title',
    load: async () => (await import('@/features/active_session/screens/OngoingSessionsScreen')).OngoingSessionsScreen,
  },
  ActiveSession: {
    title: 'session:running.session-title',
    load: async () => (await import('@/features/active_session/screens/ActiveSessionScreen')).ActiveSessionScreen,
    next: ['SessionSummary'],
  },
  SessionSummary: {
    title: 'session:summary.title',
    load: async () => (await import('@/features/session_summary/screens/SessionSummaryScreen')).SessionSummaryScreen,
  },
  ChargingHistory: {
    title: 'menu:items.history',
    load: async () => (await import('@/features/session_summary/screens/ChargingHistoryScreen')).ChargingHistoryScreen,
  },
  ChangeSessionPaymentMethod: {
    title: 'payment_session_methods:title',
    load: async () =>
      (await import('@/features/session_summary/screens/ChangeSessionPaymentMethodScreen'))
        .ChangeSessionPaymentMethodScreen,
  },
  PaymentSessionMethods: {
    title: 'payment_session_methods:title',
    load: async () =>
      (await import('@/features/payments/screens/PaymentSessionMethodsScreen')).PaymentSessionMethodsScreen,
  },
  PaymentSessionCards: {
    title: 'payment_session_methods:title',
    load: async () => (await import('@/features/payments/screens/PaymentSessionCardsScreen')).PaymentSessionCardsScreen,
  },
  PayWithPseBankTransfer: {
    title: 'bank-transfer:bank-list.title',
    load: async () =>
      (await import('@/features/payments/screens/PayWithPseBankTransferScreen')).PayWithPseBankTransferScreen,
  },
  PayWithSepaBankTransfer: {
    title: 'bank-transfer:sepa.title',
    load: async () =>
      (await import('@/features/payments/screens/PayWithSepaBankTransferScreen')).PayWithSepaBankTransferScreen,
  },
  ConfirmScaWebView: {
    title: 'payment-transaction-sca:title',
    load: async () => (await import('@/features/payments/screens/ConfirmScaWebViewScreen')).ConfirmScaWebViewScreen,
  },

  // Payment methods and wallet
  PaymentMethods: {
    title: 'payment_methods:title',
    load: async () => (await import('@/features/payments/screens/PaymentMethodsScreen')).PaymentMethodsScreen,
  },
  AddCardPaymentMethod: {
    title: 'payment_methods:add_type.add_card_payment',
    load: async () =>
      (await import('@/features/payments/screens/AddCardPaymentMethodScreen')).AddCardPaymentMethodScreen,
  },
  AddStripePaymentMethodChoice: {
    title: 'payment_methods:add_type.title',
    load: async () =>
      (await import('@/features/payments/screens/AddStripePaymentMethodChoiceScreen'))
        .AddStripePaymentMethodChoiceScreen,
  },
  AddSepaTokenizedBankTransfer: {
    title: 'bank-transfer:sepa.title',
    load: async () =>
      (await import('@/features/payments/screens/AddSepaTokenizedBankTransferScreen'))
        .AddSepaTokenizedBankTransferScreen,
  },
  MyBalance: {
    title: 'wallet:title',
    load: async () => (await import('@/features/payments/screens/MyBalanceScreen')).MyBalanceScreen,
  },
  TopUpBalance: {
    title: 'top-up-package:title',
    load: async () => (await import('@/features/payments/screens/TopUpBalanceScreen')).TopUpBalanceScreen,
  },
  SelectTopUpPaymentMethods: {
    title: 'top-up-package:select_payment_methods_title',
    load: async () =>
      (await import('@/features/payments/screens/SelectTopUpPaymentMethodsScreen')).SelectTopUpPaymentMethodsScreen,
  },
  AutoTopUp: {
    title: 'top-up-package:title_auto',
    load: async () => (await import('@/features/payments/screens/AutoTopUpScreen')).AutoTopUpScreen,
  },
  ExternalTopUpBalance: {
    title: 'top-up-package:title',
    load: async () =>
      (await import('@/features/payments/screens/ExternalTopUpBalanceScreen')).ExternalTopUpBalanceScreen,
  },
  RedeemVoucher: {
    title: 'redeem:title',
    load: async () => (await import('@/features/payments/screens/RedeemVoucherScreen')).RedeemVoucherScreen,
  },

  // Charging at home
  PersonalCharging: {
    title: 'session:running.charging',
    load: async () => (await import('@/features/home_charging/screens/PersonalChargingScreen')).PersonalChargingScreen,
  },
  VerifyPin: {
    title: 'personalAssets:verifyPin.verify-title',
    load: async () => (await import('@/features/home_charging/screens/VerifyPinScreen')).VerifyPinScreen,
  },
  PersonalCharginSessionSummary: {
    title: 'session:summary.title',
    load: async () =>
      (await import('@/features/home_charging/screens/PersonalCharginSessionSummaryScreen'))
        .PersonalCharginSessionSummaryScreen,
  },
  // This screen names itself after the mode that it sets up.
  PersonalChargingSMARTConfiguration: {
    title: () => '-',
    load: async () =>
      (await import('@/features/charger_configuration/screens/PersonalChargingSMARTConfigurationScreen'))
        .PersonalChargingSMARTConfigurationScreen,
  },
  PersonalChargingSecurityEvents: {
    title: 'personalAssets:configuration.security-event',
    load: async () =>
      (await import('@/features/home_charging/screens/PersonalChargingSecurityEventsScreen'))
        .PersonalChargingSecurityEventsScreen,
  },
  PersonalChargingFirmwareUpdate: {
    title: 'personalAssets:configuration.settings.title.firmware-update',
    load: async () =>
      (await import('@/features/home_charging/screens/PersonalChargingFirmwareUpdateScreen'))
        .PersonalChargingFirmwareUpdateScreen,
  },
  PersonalChargingSharedAccess: {
    title: 'personalAssets:sharing.title',
    load: async () =>
      (await import('@/features/home_charging/screens/PersonalChargingSharedAccessScreen'))
        .PersonalChargingSharedAccessScreen,
  },
  PersonalChargingShareQrCode: {
    title: 'personalAssets:sharing.title',
    load: async () =>
      (await import('@/features/home_charging/screens/PersonalChargingShareQrCodeScreen'))
        .PersonalChargingShareQrCodeScreen,
  },
  PersonalChargingRequestAccess: {
    load: async () =>
      (await import('@/features/home_charging/screens/PersonalChargingRequestAccessScreen'))
        .PersonalChargingRequestAccessScreen,
  },
  PersonalChargingConfigurations: {
    title: 'personalAssets:configuration.title',
    load: async () =>
      (await import('@/features/charger_configuration/screens/PersonalChargingConfigurationsScreen'))
        .PersonalChargingConfigurationsScreen,
  },
  PersonalChargingConfigurationName: {
    title: 'personalAssets:configuration.input-texts.name',
    load: async () =>
      (await import('@/features/charger_configuration/screens/PersonalChargingConfigurationNameScreen'))
        .PersonalChargingConfigurationNameScreen,
  },
  PersonalChargingConfigurationLocation: {
    title: 'personalAssets:configuration.input-texts.location',
    load: async () =>
      (await import('@/features/charger_configuration/screens/PersonalChargingConfigurationLocationScreen'))
        .PersonalChargingConfigurationLocationScreen,
  },
  PersonalChargingConfigurationPowerManagement: {
    title: 'personalAssets:configuration.settings.title.power_management',
    load: async () =>
      (await import('@/features/charger_configuration/screens/PersonalChargingConfigurationPowerManagementScreen'))
        .PersonalChargingConfigurationPowerManagementScreen,
  },
  PersonalChargingConfigurationAuthentication: {
    title: 'personalAssets:configuration.settings.title.authentication',
    load: async () =>
      (await import('@/features/charger_configuration/screens/PersonalChargingConfigurationAuthenticationScreen'))
        .PersonalChargingConfigurationAuthenticationScreen,
  },
  PersonalChargingConfigurationLED: {
    title: 'personalAssets:configuration.settings.title.led_ring',
    load: async () =>
      (await import('@/features/charger_configuration/screens/PersonalChargingConfigurationLEDScreen'))
        .PersonalChargingConfigurationLEDScreen,
  },
  PersonalChargingConfigurationPin: {
    title: 'personalAssets:configuration.input-texts.change-pin',
    load: async () =>
      (await import('@/features/charger_configuration/screens/PersonalChargingConfigurationPinScreen'))
        .PersonalChargingConfigurationPinScreen,
  },
  PersonalChargingConfigurationConnectorLock: {
    title: 'personalAssets:configuration.settings.title.connector-lock',
    load: async () =>
      (await import('@/features/charger_configuration/screens/PersonalChargingConfigurationConnectorLockScreen'))
        .PersonalChargingConfigurationConnectorLockScreen,
  },
  PersonalChargingConfigurationPhoto: {
    title: 'personalAssets:configuration.input-texts.photo',
    load: async () =>
      (await import('@/features/charger_configuration/screens/PersonalChargingConfigurationPhotoScreen'))
        .PersonalChargingConfigurationPhotoScreen,
  },
  PersonalChargingConfigurationWifi: {
    title: 'personalAssets:configuration.settings.title.wi-fi',
    load: async () =>
      (await import('@/features/charger_configuration/screens/PersonalChargingConfigurationWifiScreen'))
        .PersonalChargingConfigurationWifiScreen,
  },

  // Installing chargers
  BLEInstaller: {
    title: 'ble-installer:main.tab-label',
    load: async () => (await import('@/features/charger_configuration/screens/BLEInstallerScreen')).BLEInstallerScreen,
  },
  BLEInstallerVerifyPin: {
    title: 'ble-installer:enter-pin.title',
    load: async () =>
      (await import('@/features/charger_configuration/screens/BLEInstallerVerifyPinScreen'))
        .BLEInstallerVerifyPinScreen,
  },
  BLEInstallerConfigurations: {
    title: 'ble-installer:configuration.title',
    load: async () =>
      (await import('@/features/charger_configuration/screens/BLEInstallerConfigurationsScreen'))
        .BLEInstallerConfigurationsScreen,
  },
  BLEInstallerConfigurationPowerManagement: {
    title: 'personalAssets:configuration.settings.title.power_management',
    load: async () =>
      (await import('@/features/charger_configuration/screens/BLEInstallerConfigurationPowerManagementScreen'))
        .BLEInstallerConfigurationPowerManagementScreen,
  },

  // Cards, certificates and subscriptions
  RfId: {
    title: 'menu:items.rfidCards',
    load: async () => (await import('@/features/charging_ids/screens/RfIdScreen')).RfIdScreen,
  },
  RfIdSetupInstructions: {
    title: 'rfids:titles.add',
    load: async () =>
      (await import('@/features/charging_ids/screens/RfIdSetupInstructionsScreen')).RfIdSetupInstructionsScreen,
  },
  ReadRfIdTag: {
    title: 'rfids:titles.read',
    load: async () => (await import('@/features/charging_ids/screens/ReadRfIdTagScreen')).ReadRfIdTagScreen,
  },
  CompleteRfIdTagSetup: {
    title: 'rfids:titles.setup',
    load: async () =>
      (await import('@/features/charging_ids/screens/CompleteRfIdTagSetupScreen')).CompleteRfIdTagSetupScreen,
  },
  RfIdManualCreate: {
    title: 'rfids:titles.setup',
    load: async () => (await import('@/features/charging_ids/screens/RfIdManualCreateScreen')).RfIdManualCreateScreen,
  },
  EditRfIdTag: {
    title: 'rfids:titles.edit',
    load: async () => (await import('@/features/charging_ids/screens/EditRfIdTagScreen')).EditRfIdTagScreen,
  },
  Pcid: {
    title: 'pcid:page-title',
    load: async () => (await import('@/features/charging_ids/screens/PcidScreen')).PcidScreen,
  },
  AddPcid: {
    title: 'pcid:add-title',
    load: async () => (await import('@/features/charging_ids/screens/AddPcidScreen')).AddPcidScreen,
  },
  EditPcid: {
    title: 'pcid:edit-title',
    load: async () => (await import('@/features/charging_ids/screens/EditPcidScreen')).EditPcidScreen,
  },
  PcidEmaids: {
    title: 'pcid:emaids-title',
    load: async () => (await import('@/features/charging_ids/screens/PcidEmaidsScreen')).PcidEmaidsScreen,
  },
  Subscriptions: {
    title: 'subscriptionPlans:title-subscriptions',
    load: async () => (await import('@/features/subscriptions/screens/SubscriptionsScreen')).SubscriptionsScreen,
  },
  CurrentSubscription: {
    title: 'subscriptionPlans:your_subscription_plan',
    load: async () =>
      (await import('@/features/subscriptions/screens/CurrentSubscriptionScreen')).CurrentSubscriptionScreen,
  },
  SelectPaymentForSubscription: {
    title: 'payment_methods:title',
    load: async () =>
      (await import('@/features/subscriptions/screens/SelectPaymentForSubscriptionScreen'))
        .SelectPaymentForSubscriptionScreen,
  },
  ChargingFees: {
    title: 'subscriptionPlans:charging_fees',
    load: async () => (await import('@/features/subscriptions/screens/ChargingFeesScreen')).ChargingFeesScreen,
  },
  SubscriptionsBillingHistory: {
    title: 'subscriptionPlans:history.title',
    load: async () =>
      (await import('@/features/subscriptions/screens/SubscriptionsBillingHistoryScreen'))
        .SubscriptionsBillingHistoryScreen,
  },

  // The user's account and the app
  UserProfile: {
    title: 'profile:title',
    load: async () => (await import('@/features/account/screens/ProfileScreen')).ProfileScreen,
  },
  UserDetails: {
    title: 'profile:edit_title',
    load: async () => (await import('@/features/auth/screens/DetailsScreen')).DetailsScreen,
  },
  UserInvoice: {
    title: 'invoices:edit-details-title',
    load: async () => (await import('@/features/session_summary/screens/InvoiceScreen')).InvoiceScreen,
  },
  ChangePassword: {
    title: 'password:title',
    load: async () => (await import('@/features/account/screens/ChangePasswordScreen')).ChangePasswordScreen,
  },
  ProfileVerify: {
    title: 'verify:profile',
    load: async () => (await import('@/features/auth/screens/ProfileVerifyScreen')).ProfileVerifyScreen,
  },
  VerifyEmail: {
    title: (t) => t('verify:verify-title', { component: t('verify:email').toLocaleLowerCase() }),
    load: async () => (await import('@/features/auth/screens/VerifyEmailScreen')).VerifyEmailScreen,
  },
  AddPartner: {
    title: (t) => t('add-partner:title', { partnerLabel: t('add-partner:default-label') }),
    load: async () => (await import('@/features/auth/screens/AddPartnerScreen')).AddPartnerScreen,
  },
  AcceptPartnerInvite: {
    title: 'invite:title',
    load: async () => (await import('@/features/auth/screens/AcceptPartnerInviteScreen')).AcceptPartnerInviteScreen,
  },
  ElectricityTaxReimbursement: {
    title: 'electricityTaxReimbursement:title',
    load: async () =>
      (await import('@/features/electricity_tax_reimbursement/screens/ElectricityTaxReimbursementScreen'))
        .ElectricityTaxReimbursementScreen,
  },
  BankDetailsForm: {
    title: 'profile:bank_details_title',
    load: async () =>
      (await import('@/features/electricity_tax_reimbursement/screens/BankDetailsFormScreen')).BankDetailsFormScreen,
  },
  Settings: {
    title: 'settings:title',
    load: async () => (await import('@/features/account/screens/SettingsScreen')).SettingsScreen,
  },
  Help: {
    title: 'info-center:tab-label',
    load: async () => (await import('@/features/account/screens/InfoScreen')).InfoScreen,
  },

  // Pages from outside
  GenericWebView: {
    load: async () => (await import('@/shared/web_pages/GenericWebViewScreen')).GenericWebViewScreen,
  },
  ReceiptPortal: {
    title: 'session:summary.receipt-portal.title',
    load: async () => (await import('@/shared/web_pages/ReceiptPortalScreen')).ReceiptPortalScreen,
  },
  EmbeddedWebApp: {
    load: async () => (await import('@/features/embedded_web_apps/screens/EmbeddedWebAppScreen')).EmbeddedWebAppScreen,
  },

  // For testers
  PlayGround: {
    title: () => 'PlayGround',
    load: async () =>
      (await import('@/design_system/docs/DesignSystemNavigationComponent')).DesignSystemNavigationComponent,
  },
};
