/*
 * Declares the calls that read the operator's settings, one group of settings per call. They are
 * all GETs, so nothing here changes a setting. The start-up, subscription and payment groups reuse
 * entries of `settings` by reference, which keeps each path and shape in one place.
 */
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
import { optionalList, possiblyEmpty, record, text } from '../shapes/Shape';
import * as shapes from '../shapes/shapes';
import { subscriptionSettings } from '../shapes/subscriptions';
import { endpoint, type NoMembers, type OfCountry } from './endpoint';

/**
 * The global, payment and user settings may be asked for a given `operatorCountry`, which travels
 * in the query; the rest take no country. `getSettingOperatorByOperatorId` isn't marked `wrapped`,
 * so its type keeps the envelope and callers read `answer.data.terms`. `getBillingSettings`
 * answers the same type through the same shape as `getSettingPayments`, but from another path and
 * without a country. Personal charging, auto charge, brand and map search pass their shapes
 * through `possiblyEmpty`, so a new setting there needs a reader that copes with its absence.
 */
export const settings = {
  getSettingOperator: endpoint<NoMembers, OperatorSetup>('GET /app/settings/operator', shapes.operatorSetup),
  getSettingOperatorByOperatorId: endpoint<{ operatorId: number }, { data: CrossOperatorSettings }>(
    'GET /app/settings/operator/{operatorId}',
    record({ data: record({ terms: optionalList(shapes.term) }) }),
  ),
  getSettingGlobal: endpoint<OfCountry, GlobalSettings>('GET /app/settings/global', shapes.globalSettings, {
    query: ['operatorCountry'],
    argument: 'optional',
  }),
  getSettingPayments: endpoint<OfCountry, PaymentSettings>('GET /app/settings/payments', shapes.paymentSettings, {
    query: ['operatorCountry'],
    argument: 'optional',
  }),
  getSettingUser: endpoint<OfCountry, { profileFields: ProfileFields }>('GET /app/settings/user', shapes.userSettings, {
    query: ['operatorCountry'],
    argument: 'optional',
  }),
  getSettingLocalization: endpoint<NoMembers, LocalizationSettings>(
    'GET /app/settings/localization',
    shapes.localization,
    {
      argument: 'optional',
    },
  ),
  getSettingPersonalCharging: endpoint<NoMembers, PersonalChargingSettings>(
    'GET /app/settings/personal-charging',
    possiblyEmpty(shapes.homeChargingSettings),
  ),
  getSettingSubscriptions: endpoint<NoMembers, SubscriptionSettingsAnswer>(
    'GET /app/settings/subscriptions',
    subscriptionSettings,
  ),
  getSettingLoginAndSignup: endpoint<NoMembers, LoginAndSignupSettings>(
    'GET /app/settings/login-and-signup',
    shapes.loginSettings,
  ),
  getSettingAutoCharge: endpoint<NoMembers, AutoChargeSettings>(
    'GET /app/settings/auto-charge',
    possiblyEmpty(shapes.autoChargeSettings),
  ),
  getSettingBrand: endpoint<NoMembers, BrandSettings>(
    'GET /app/settings/brand',
    possiblyEmpty(record({ brandScanQrPrefixes: optionalList(text) })),
  ),
  getSettingMapSearch: endpoint<NoMembers, MapSearchSettings>('GET /app/settings/map-search', possiblyEmpty(record())),
  getBillingSettings: endpoint<NoMembers, PaymentSettings>('GET /app/billing-settings', shapes.paymentSettings),
};

/**
 * Has to follow `settings`, whose entry it reads while the module loads.
 */
export const payments = {
  getSettingPayments: settings.getSettingPayments,
};
