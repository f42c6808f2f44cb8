import { changedMembers } from './changedMembers';

/** A form that was sent: what it holds, and what it held before the user came to it. */
export interface FilledForm<Values> {
  values: Values;
  beginning: Readonly<Partial<Record<keyof Values, unknown>>>;
}

/**
 * For a record that the backend takes only whole: puts the user's changes into the latest version. Fields that the user
 * left alone may have been changed, or emptied, on another device meanwhile.
 */
export const intoLatest = <Values extends object>(
  { values, beginning }: FilledForm<Values>,
  latest: Readonly<Partial<Values>>,
): Values => {
  const merged = { ...values };
  for (const name of Object.keys(values) as (keyof Values)[]) {
    const current = latest[name];
    if (current !== undefined) merged[name] = current;
  }
  return { ...merged, ...changedMembers(values, beginning) };
};
