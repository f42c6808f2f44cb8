export type CountryCode = string; // "BG"; as an operator country also "All Other" (every other country)
export type DateTime = string; // "2026-12-26T09:30:00Z"
export type Day = string; // "2026-12-26"
export type TimeOfDay = string; // "07:30", local to the charger; readers also take "07:30:00"
export type Address = string; // absolute http(s) address
export type Html = string;
export type Amount = number; // major currency units: 12.5, never cents
export type LooseNumber = number | string; // "12.50" is read like 12.5
export type Switch = boolean | null; // absent and null read as off

/** Never with an operator's suffix: "de", not "de-x-…". */
export type LanguageTag =
  | 'en'
  | 'bg'
  | 'mk'
  | 'el'
  | 'zh-TW'
  | 'zh-CN'
  | 'zh-HK'
  | 'pt'
  | 'sl'
  | 'hr'
  | 'it'
  | 'de'
  | 'hu'
  | 'fi'
  | 'is'
  | 'sv-SE'
  | 'da-DK'
  | 'nb-NO'
  | 'tr-TR'
  | 'es-ES'
  | 'ar'
  | 'he'
  | 'ta'
  | 'ms'
  | 'cy'
  | 'sr'
  | 'fr'
  | 'fr-NC'
  | 'ro'
  | 'lt'
  | 'uk'
  | 'ru'
  | 'nl'
  | 'ca-ES'
  | 'id'
  | 'ar-EG'
  | 'pl'
  | 'lo'
  | 'th'
  | 'sq-XK'
  | 'ga-IE'
  | 'ckb-IQ'
  | 'ar-IQ'
  | 'bs'
  | 'ja'
  | 'cs'
  | 'lv'
  | 'et'
  | 'az'
  | 'ka'
  | 'ary'
  | 'fr-MA';

export type Texts = Partial<Record<LanguageTag, string>>; // a text per language

/** Pages count from 1. */
export interface Page<T> {
  data: T[];
  lastPage: number; // its number, not an index
}

export type SessionId = string; // decimal digits: "48120"
export type LocationId = number;
export type EvseId = number; // `id` of a public or a home EVSE
export type ChargerId = number; // `id` of a home charger
export type TariffId = number;
export type CurrencyId = number;
