import type { AppRoutes, Leaf } from '@/app/routes/RouteParameters';
import { ANNA } from '../../local_backend/seeds/drivers';

type Needy = { [Name in Leaf]: undefined extends AppRoutes[Name] ? never : Name }[Leaf];
/** Screens that need parameters must have a row. */
type Parameters = { [Name in Needy]: AppRoutes[Name] } & { [Name in Leaf]?: AppRoutes[Name] };

const garage = { personalChargerId: 601 };
const shared = { chargePointId: 601, chargePointName: 'Garage' };
const email = 'anna@charge.demo';

/** The parameters for each screen: Anna's own things, at the backend of this address. */
export const parameters = (url: string): Parameters => ({
  WelcomeBack: { email },
  SignUp: { email: 'emil@charge.demo' },
  ResetPassword: { resetCode: 'abc' },
  TermsOfService: { term: { urls: { en: `${url}/documents/terms/11/en` } } },
  VerifyEmail: { emailLink: `${url}/public/profile/verify/email/${ANNA}-0` },
  AcceptPartnerInvite: { code: '1-A7F3' },
  GenericWebView: { source: `${url}/documents/report` },
  EmbeddedWebApp: { source: `${url}/embedded/page` },
  ReceiptPortal: { href: `${url}/documents/report` },

  StartChargingSession: { locationId: 1001, evseId: 20_002 },
  PricesPrognosis: { evseId: 20_023, evseTariffId: 8, priceType: 'energy tou', currencyId: 1, operatorCountry: 'DE' },
  CrossOperatorTerms: { operatorId: 7 },
  SessionSummary: { sessionId: '30031' },
  ChangeSessionPaymentMethod: { sessionId: '30031' },
  PayWithPseBankTransfer: { type: 'topup_package', topUpPackageId: 1 },
  PayWithSepaBankTransfer: { paymentReference: 'sepa_1' },
  ConfirmScaWebView: { paymentMethodResponse: { redirectUrl: `${url}/bank`, successUrl: `${url}/bank/done` } },
  ExternalTopUpBalance: { url: `${url}/bank/top-up` },
  SelectPaymentForSubscription: { isExternalBillingEnabled: true },

  VerifyPin: { assetId: '604', assetName: 'Wallbox 610604' },
  PersonalCharginSessionSummary: { sessionId: '30032', isHistory: true },
  PersonalChargingSMARTConfiguration: garage,
  PersonalChargingSecurityEvents: garage,
  PersonalChargingFirmwareUpdate: { personalChargerId: 602 },
  PersonalChargingSharedAccess: { ...shared, sharingLink: `${url}/public/share-code/home-601-k7x2` },
  PersonalChargingShareQrCode: { ...shared, sharingLink: `${url}/public/share-code/home-601-k7x2` },
  PersonalChargingRequestAccess: { code: 'home-611-k7x2', timestamp: Math.floor(Date.now() / 1000) },
  PersonalChargingConfigurations: garage,
  PersonalChargingConfigurationName: { ...garage, personalChargerName: 'Garage' },
  PersonalChargingConfigurationLocation: {
    ...garage,
    personalChargerTimezone: 'Europe/Berlin',
    personalChargerLatitude: 52.5361,
    personalChargerLongitude: 13.4175,
  },
  PersonalChargingConfigurationPowerManagement: garage,
  PersonalChargingConfigurationAuthentication: { ...garage, requiresAuthorization: true },
  PersonalChargingConfigurationLED: { ...garage, lightIntensity: 20 },
  PersonalChargingConfigurationPin: garage,
  PersonalChargingConfigurationConnectorLock: garage,
  PersonalChargingConfigurationPhoto: garage,
  PersonalChargingConfigurationWifi: garage,
  BLEInstallerVerifyPin: { personalAssetId: 601, personalAssetName: 'Garage' },

  ReadRfIdTag: { isPersonal: true, personalIdentifier: '610601' },
  CompleteRfIdTagSetup: { id: 501, rfidIdTag: '04A2B9C17F6180' },
  EditRfIdTag: { id: 501 },
  EditPcid: { pcidId: 511 },
  PcidEmaids: { pcidId: 511 },
});
