import type { LoginTypeEnum, PriceFieldsFormatterTypeEnum } from '../enumerations';
import type { TermConsentMap } from './content';
import type { Address, CountryCode, DateTime, LanguageTag } from './forms';

export interface ClientCredentials {
  client_id: string;
  client_secret: string;
}

export type TokenRequest = ClientCredentials &
  (
    | { grant_type: 'password'; username: string; password: string } // username: e-mail address
    | { grant_type: 'login-link'; token: string } // code of the link in the e-mail
    | { grant_type: 'pin'; pin: string } // six digits of the same e-mail
    | { grant_type: 'ad-hoc'; unique_for_device: true; operatorCountry: CountryCode } // guest, one for each x-device-id
    | { grant_type: 'nonce'; nonce: string } // from an embedded sign-up page
    // token: access token of google, authorisation code of apple and tuvo, credentials of auth0 as JSON text
    | { grant_type: 'third-party'; type: LoginTypeEnum; token: string; operatorCountry: CountryCode }
    | { grant_type: 'refresh_token'; refresh_token: string }
  );

export interface RegisterRequest extends ClientCredentials {
  email: string;
  password: string;
  locale: LanguageTag;
  operatorCountry?: CountryCode;
  terms?: TermConsentMap; // absent when the operator has no terms
}

/** Answer to every grant and to registration. */
export interface TokenAnswer {
  access_token: string;
  refresh_token: string;
  expires_in: number; // seconds
}

export interface ActiveLoginLink {
  email: string;
  createdAt: DateTime;
  lifetimeInMinutes: number; // no second link is asked for while this one lives
}

export interface UpgradeCheck {
  version: string;
  build: string; // app version and build number
  device: string;
  model: string;
  manufacturer: string;
  deviceId: string; // same as the header x-device-id
  platform: 'ios' | 'android';
}

export interface OperatorSetup {
  isEnabled: boolean; // true: the user chooses an operator country before signing in
  defaultCountry: CountryCode; // taken without asking while isEnabled is false
  countries: { code: CountryCode; name: string }[]; // a changed length makes the app ask again
}

/** Where the operator's backend has moved to; used only when all three are there and not empty. */
export interface MigrationConfig {
  host: Address; // scheme and host, no path
  broadcastChannel: string;
  broadcastEndpoint: Address;
}

export interface DeviceReport {
  model: string;
  manufacturer: string;
  device: string; // the id of the path
  pushEnabled: boolean;
  pushNotificationToken: string;
}

export interface Country {
  key: CountryCode;
  label: string;
  states: { key: string; label: string }[]; // []: this country has none, a required state then counts as given
}

/** Which pattern of `Currency` writes a price field; "formatter" when it isn't named. */
export type PriceFieldsFormatter = Partial<
  Record<
    | PriceFieldsFormatterTypeEnum
    | 'connectionFee'
    | 'minPrice'
    | 'priceForSession'
    | 'priceForEnergy'
    | 'priceForEnergyAtDay'
    | 'priceForEnergyAtNight'
    | 'priceForDuration'
    | 'priceForDurationAtDay'
    | 'priceForDurationAtNight'
    | 'priceForIdle'
    | 'priceForIdleAtDay'
    | 'priceForIdleAtNight',
    PriceFieldsFormatterTypeEnum
  >
>;
