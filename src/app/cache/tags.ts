/**
 * Builds cache tags as frozen records in which each member's name is also its value:
 * `names('Pin')` gives `{ Pin: 'Pin' }`, typed as exactly that string. `allTags` joins the records
 * into one list, so a new member gets there by itself, while a new group has to be added by hand.
 * `tagTypes` repeats some of the strings, so a renamed tag must be changed there too. The cache
 * compares tags by their strings: the same name in two groups would be one tag.
 */
const names = <const Name extends string>(...members: Name[]) =>
  Object.freeze(Object.fromEntries(members.map((member) => [member, member]))) as { readonly [Member in Name]: Member };

export const PcidApiTag = names('PcidList', 'Pcid');
export const RfIdApiTag = names('RfIdTags', 'RfIdTagBeingSetUp');
/**
 * None of these is in `tagTypes`.
 */
export const SessionApiTag = names(
  'GetOngoingSessions',
  'GetUnpaidSession',
  'GetIdleFeeEligibleSession',
  'GetProfileSessionHistory',
  'GetProfileSessionStats',
  'GetSession',
  'CheckCanSessionStart',
  'GetAutochargeAuthorizationId',
  'GetAvailableSessionPaymentMethods',
);
/**
 * Only the list of apps is in `tagTypes`, not the content of an app.
 */
export const EmbeddedWebAppEndpointsTag = names('GetEmbeddedWebApps', 'GetAppContent');
export const PartnerApiTag = names('Partners');
export const PaymentApiTag = names('GetPayments', 'GetBalanceHistory');
export const TopUpApiTag = names('GetTopUpPackages', 'GetTopUpStatus', 'GetTopUpScaTransaction');
export const VoucherApiTag = names('ProfileVouchers');
/**
 * Tags match as whole strings: reading `GetPersonalChargePointByChargePointId` again doesn't reach
 * the tag for shares, which begins with the same words.
 */
export const PersonalChargingApiTag = names(
  'GetPersonalChargePoints',
  'GetPersonalChargePointByChargePointId',
  'GetPersonalChargerFirmwareCheck',
  'GetTimezones',
  'GetSettingPersonalCharging',
  'GetSecurityEvents',
  'GetPersonalChargePointByChargePointIdShares',
);
export const FavoritesApiTag = names('Favorites', 'FavoritesLocations');
/**
 * All four are in `tagTypes` as well, so a new member here raises the question whether it belongs
 * there too.
 */
export const LocationApiTag = names('Pin', 'Filters', 'LocationByEvseIdentifier', 'QrCodeRoamingPrefix');
export const ReservationApiTag = names('ActiveReservation', 'ReservationRestriction', 'ReservationQueueByEvseId');
export const DevEndpointsApiTag = names('Deploys', 'Endpoints');
/**
 * Split by `tagTypes`: it holds Billing, Currency, PriceFieldsFormatter and AutoCharge, but not
 * the other five.
 */
export const SettingsApiTag = names(
  'Global',
  'Billing',
  'Currency',
  'LoginAndSignup',
  'PriceFieldsFormatter',
  'Localization',
  'AutoCharge',
  'Brand',
  'MapSearch',
);
export const SubscriptionsApiTag = names(
  'SubscriptionSettings',
  'SubscriptionPlans',
  'CanUseChargingAllowance',
  'GetSubscriptionHistory',
  'GetSubscriptionSessionHistory',
);
export const TariffsApiTag = names('TariffTouPricePeriods', 'TariffPricePeriods');
export const ProfileApiTag = names('Profile', 'ProfileFields', 'ExportUrl');
export const ElectricityTaxReimbursementApiTag = names(
  'GetBankDetails',
  'GetCurrentReimbursement',
  'GetReimbursementHistory',
);
/**
 * Used bare, this tag reaches every answer tagged with Terms, whatever its id; `LIST_OF_TERMS`
 * reaches only those with the id 'list'.
 */
export const TermsApiTag = names('Terms');
export const InvoiceApiTag = names('GetInvoiceDetails');
export const ScanQRApiTag = names('PersonalChargePointExist');
export const OperatorSetupApiTag = names('Setup', 'Content');
/**
 * Written out because its key differs from its value, which `names` can't give.
 */
const UpgradeServiceApiTag = Object.freeze({ UPGRADE: 'Upgrade' } as const);

/**
 * For answers that may change without an event, or while the app is away and hears none: they are read again when it is
 * back. `providesTags: [PaymentApiTag.GetPayments, CHANGES_UNHEARD]`
 */
export const CHANGES_UNHEARD = 'ChangesUnheard';

/** The list of terms without their documents, one of which may be open on screen. */
export const LIST_OF_TERMS = { type: TermsApiTag.Terms, id: 'list' } as const;

/** What a sign-out reads again: everyone gets these answers, but not the same. The user's own are dropped anyway. */
export const tagTypes = [
  'Pin',
  'Filters',
  'LocationByEvseIdentifier',
  'QrCodeRoamingPrefix',
  'Terms',
  'TariffTouPricePeriods',
  'TariffPricePeriods',
  'Billing',
  'Currency',
  'PriceFieldsFormatter',
  'Deploys',
  'Endpoints',
  'GetEmbeddedWebApps',
  'AutoCharge',
] as const;

/** Every tag that endpoints provide, also those that a sign-out leaves alone. */
export const allTags = [
  CHANGES_UNHEARD,
  ...Object.values(PcidApiTag),
  ...Object.values(RfIdApiTag),
  ...Object.values(SessionApiTag),
  ...Object.values(EmbeddedWebAppEndpointsTag),
  ...Object.values(PartnerApiTag),
  ...Object.values(PaymentApiTag),
  ...Object.values(TopUpApiTag),
  ...Object.values(VoucherApiTag),
  ...Object.values(PersonalChargingApiTag),
  ...Object.values(FavoritesApiTag),
  ...Object.values(LocationApiTag),
  ...Object.values(ReservationApiTag),
  ...Object.values(DevEndpointsApiTag),
  ...Object.values(SettingsApiTag),
  ...Object.values(SubscriptionsApiTag),
  ...Object.values(TariffsApiTag),
  ...Object.values(ProfileApiTag),
  ...Object.values(ElectricityTaxReimbursementApiTag),
  ...Object.values(TermsApiTag),
  ...Object.values(InvoiceApiTag),
  ...Object.values(ScanQRApiTag),
  ...Object.values(OperatorSetupApiTag),
  ...Object.values(UpgradeServiceApiTag),
];
