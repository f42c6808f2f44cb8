import type { ProfileFields } from '../records/profile';
import type {
  AutoChargeSettings,
  BrandSettings,
  CrossOperatorSettings,
  GlobalSettings,
  LocalizationSettings,
  LoginAndSignupSettings,
  MapSearchSettings,
  PaymentSettings,
  PersonalChargingSettings,
} from '../records/settings';
import type { OperatorSetup } from '../records/start_up';
import type { SubscriptionSettingsAnswer } from '../records/subscriptions';
import { endpoint, type NoMembers, type OfCountry } from './endpoint';

export const settings = {
  getSettingOperator: endpoint<NoMembers, OperatorSetup>('GET /app/settings/operator'),
  getSettingOperatorByOperatorId: endpoint<{ operatorId: number }, { data: CrossOperatorSettings }>(
    'GET /app/settings/operator/{operatorId}',
  ),
  getSettingGlobal: endpoint<OfCountry, GlobalSettings>('GET /app/settings/global', {
    query: ['operatorCountry'],
    argument: 'optional',
  }),
  getSettingPayments: endpoint<OfCountry, PaymentSettings>('GET /app/settings/payments', {
    query: ['operatorCountry'],
    argument: 'optional',
  }),
  getSettingUser: endpoint<OfCountry, { profileFields: ProfileFields }>('GET /app/settings/user', {
    query: ['operatorCountry'],
    argument: 'optional',
  }),
  getSettingLocalization: endpoint<NoMembers, LocalizationSettings>('GET /app/settings/localization', {
    argument: 'optional',
  }),
  getSettingPersonalCharging: endpoint<NoMembers, PersonalChargingSettings>('GET /app/settings/personal-charging'),
  getSettingSubscriptions: endpoint<NoMembers, SubscriptionSettingsAnswer>('GET /app/settings/subscriptions'),
  getSettingLoginAndSignup: endpoint<NoMembers, LoginAndSignupSettings>('GET /app/settings/login-and-signup'),
  getSettingAutoCharge: endpoint<NoMembers, AutoChargeSettings>('GET /app/settings/auto-charge'),
  getSettingBrand: endpoint<NoMembers, BrandSettings>('GET /app/settings/brand'),
  getSettingMapSearch: endpoint<NoMembers, MapSearchSettings>('GET /app/settings/map-search'),
  getBillingSettings: endpoint<NoMembers, PaymentSettings>('GET /app/billing-settings'),
};

export const payments = {
  getSettingPayments: settings.getSettingPayments,
};
