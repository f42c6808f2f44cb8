export type CountryCode = string; // "BG"; as an operator country also "All Other" (every other country)
export type DateTime = string; // "2026-12-26T09:30:00Z"
export type Address = string; // absolute http(s) address
export type Html = string;
export type Amount = number; // major currency units: 12.5, never cents
export type LooseNumber = number | string; // "12.50" is read like 12.5
export type Switch = boolean | null; // absent and null read as off
export type LanguageTag = // never with an operator suffix ("de", not "de-x-…")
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

export interface Page<T> {
  data: T[];
  lastPage: number;
} // lastPage: number of the last page; pages count from 1
