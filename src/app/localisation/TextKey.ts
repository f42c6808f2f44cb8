import type english from '@/translations/en';

type PathsOf<Texts> = {
  [Key in keyof Texts & string]: Texts[Key] extends string ? Key : `${Key}.${PathsOf<Texts[Key]>}`;
}[keyof Texts & string];

/** Names one text: "menu:items.history". English holds them all, so its keys are the keys. */
export type TextKey = {
  [Namespace in keyof typeof english]: `${Namespace}:${PathsOf<(typeof english)[Namespace]>}`;
}[keyof typeof english];
