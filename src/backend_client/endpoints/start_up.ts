/*
 * Declares what an app needs before and around sign-in: the upgrade check, the settings read at
 * start, tokens and registration, the device report and the list of countries. `bootstrap` gathers
 * calls from `upgrade` and `settings` beside a few of its own, so that start-up code can work with
 * one group.
 */
import type {
  ActiveLoginLink,
  Country,
  DeviceReport,
  MigrationConfig,
  PriceFieldsFormatter,
  RegisterRequest,
  TokenAnswer,
  TokenRequest,
  UpgradeCheck,
} from '../records/start_up';
import { anything, list, possiblyEmpty, record } from '../shapes/Shape';
import * as shapes from '../shapes/shapes';
import { endpoint, type NoMembers } from './endpoint';
import { settings } from './settings';

/**
 * Stands above `bootstrap` because that object reads it while being built; the other way round,
 * loading the module would throw a ReferenceError.
 */
export const upgrade = {
  createUpgradeCheck: endpoint<{ payload: UpgradeCheck }, void>('POST /app/upgrade-check', anything),
};

/**
 * `getPriceFieldsFormatter` keeps the `data` envelope in its answer type, so callers unpack it
 * themselves.
 */
export const bootstrap = {
  getStatus: endpoint<NoMembers, void>('GET /app/status', anything, { argument: 'optional' }),
  createUpgradeCheck: upgrade.createUpgradeCheck,
  getSettingOperator: settings.getSettingOperator,
  getSettingGlobal: settings.getSettingGlobal,
  getSettingPayments: settings.getSettingPayments,
  getSettingPersonalCharging: settings.getSettingPersonalCharging,
  getSettingBrand: settings.getSettingBrand,
  getPriceFieldsFormatter: endpoint<NoMembers, { data: PriceFieldsFormatter }>(
    'GET /app/price-fields-formatter',
    record(),
  ),
  getMigrationConfig: endpoint<NoMembers, MigrationConfig>('GET /app/migration-config', possiblyEmpty(record()), {
    argument: 'optional',
  }),
};

/**
 * Signing in and registering both answer a `TokenAnswer`, but just the token call is marked
 * `wrapped`: registration's record is expected at the top level of the body. Passwords are reset
 * in two calls, the first taking the email alone and the second the new password twice, with an
 * optional `token`.
 */
export const registration = {
  createOauthToken: endpoint<{ payload: TokenRequest }, TokenAnswer>('POST /app/oauth/token', record(), {
    wrapped: 'data',
  }),
  createLoginLink: endpoint<{ payload: { email: string } }, ActiveLoginLink>('POST /app/login-link', record()),
  createLogout: endpoint<NoMembers, void>('POST /app/logout', anything),
  createProfileRegisterCheck: endpoint<{ payload: unknown }, void>('POST /app/profile/register/check', anything),
  createProfileRegister: endpoint<{ payload: RegisterRequest }, TokenAnswer>('POST /app/profile/register', record()),
  createProfileForgottenPassword: endpoint<{ payload: { email: string } }, void>(
    'POST /app/profile/forgotten_password',
    anything,
  ),
  createPasswordReset: endpoint<
    { payload: { email: string; password: string; password_confirmation: string; token?: string } },
    void
  >('POST /app/password/reset', anything),
};

/**
 * The caller supplies `deviceId` for the path, apart from the report in the payload.
 */
export const devices = {
  createDeviceWithDeviceId: endpoint<{ deviceId: string; payload: DeviceReport }, void>(
    'POST /app/devices/{deviceId}',
    anything,
  ),
};

/**
 * Takes no argument and answers the whole list at once, without paging.
 */
export const countries = {
  getCountries: endpoint<NoMembers, Country[]>('GET /app/countries', list(shapes.country)),
};
