import { createInstance } from 'i18next';

import { setPageLanguage } from '@/platform/page_language/setPageLanguage';
import { setRTLEnabled } from '@/platform/layout_direction/setRTLEnabled';
import english from '@/translations/en';
import { languages } from '@/translations/languages';

import { storedText } from '../storage/Storage';
import { StorageKeyEnum } from '../storage/StorageKeyEnum';
import { DEFAULT_LANGUAGE, lookUpOrder } from './languageTags';
import type { TextKey } from './TextKey';

/** What a text's placeholders stand for: `{ amount: "12.50 €" }` fills "{amount}". */
type TextValues = Readonly<Record<string, string | number>>;
export type Translate = (key: TextKey, values?: TextValues) => string;

/** The language that the app shows, and its texts; another object after every change of language. */
export interface Translation {
  language: string;
  t: Translate;
}

const runtime = createInstance();
void runtime.init({
  lng: DEFAULT_LANGUAGE,
  // Each look-up names the tags that it goes through.
  fallbackLng: false,
  resources: { [DEFAULT_LANGUAGE]: english },
  initAsync: false,
});

/** Texts by language and key: a screen asks for the same ones each time it is drawn. */
const lookedUp = new Map<string, string>();

/** Some texts end in line breaks, which would make a button taller. Blanks stay: they part texts that are joined. */
const withoutLastBreaks = (text: string): string => text.replace(/\n+$/, '');

/**
 * Fills the placeholders in a fraction of the library's time. A placeholder without a value stays; null, which the
 * backend may send for a name, counts as empty.
 */
const fill = (text: string, values: Readonly<Record<string, string | number | null>>): string =>
  text.replace(/\{(\w+)\}/g, (placeholder, name: string) => {
    const value = values[name];
    return value === undefined ? placeholder : String(value ?? '');
  });

/** Texts of a language that isn't the one on screen; English where `loadTexts` hasn't brought it. */
export const translationInto = (language: string): Translation => {
  const lngs = lookUpOrder(language);
  const lookUp = (key: TextKey) => {
    const text =
      lookedUp.get(`${language} ${key}`) ?? withoutLastBreaks(runtime.t(key, { lngs, skipInterpolation: true }));
    lookedUp.set(`${language} ${key}`, text);
    return text;
  };
  return { language, t: (key, values) => (values ? withoutLastBreaks(fill(lookUp(key), values)) : lookUp(key)) };
};

let translation = translationInto(DEFAULT_LANGUAGE);
const listeners = new Set<() => void>();

export const currentTranslation = (): Translation => translation;

export const onTranslationChange = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** For code outside of components; these take it from `useTranslation` and follow a change of language. */
export const t: Translate = (key, values) => translation.t(key, values);

/** Tells whether a key that was put together from a value of the backend names a text. */
export const hasText = (key: string): key is TextKey =>
  runtime.exists(key, { lngs: [DEFAULT_LANGUAGE], returnObjects: false });

/** The text of a key that was put together from a backend's value. A newer backend may send values without a text. */
export const textOr = (key: string, otherwise: string, say: Translate = t): string =>
  hasText(key) ? say(key) : otherwise;

const directions = new Map<string, 'ltr' | 'rtl'>();

export const isRightToLeft = (tag: string): boolean => {
  // Remembered, as each second of a running session asks.
  const direction = directions.get(tag) ?? runtime.dir(tag);
  directions.set(tag, direction);
  return direction === 'rtl';
};

const loadOwnTexts = async (tag: string): Promise<void> => {
  if (!Object.hasOwn(languages, tag) || runtime.getDataByLanguage(tag)) return;
  const texts = await languages[tag]?.();
  for (const [namespace, bundle] of Object.entries(texts?.default ?? {}))
    runtime.addResourceBundle(tag, namespace, bundle, false, true, { skipCopy: true });
  lookedUp.clear();
};

/** Loads a language's texts and those that fill its gaps. A tag without texts of its own is skipped. */
export const loadTexts = async (tag: string): Promise<void> => {
  await Promise.all(lookUpOrder(tag).map(loadOwnTexts));
};

/** Every text on screen changes at once; `loadTexts` comes first. */
export const showTexts = (tag: string): void => {
  translation = translationInto(tag);
  setPageLanguage(tag);
  listeners.forEach((listener) => listener());
};

/** Shows the last run's language. Where a browser can't load its texts, the app stays English until the next try. */
export const showStoredTexts = async (): Promise<void> => {
  const stored = storedText(StorageKeyEnum.USER_LOCALE) || DEFAULT_LANGUAGE;
  setRTLEnabled(isRightToLeft(stored));
  try {
    await loadTexts(stored);
    if (stored !== translation.language) showTexts(stored);
  } catch {
    // The app stays in English.
  }
};

/** Nothing with texts is drawn before this is done. */
export const textsReady: Promise<void> = showStoredTexts();
