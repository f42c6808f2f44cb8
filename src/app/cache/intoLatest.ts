/** A form that was sent: what it holds, and what it held before the user came to it. */
export interface FilledForm<Values> {
  values: Values;
  beginning: Readonly<Partial<Record<keyof Values, unknown>>>;
}

/**
 * For a record that the backend takes only whole: the user's changes, in one that was read just now. What they left
 * alone may have been changed on another device meanwhile.
 */
export const intoLatest = <Values extends object>(
  { values, beginning }: FilledForm<Values>,
  latest: Readonly<Partial<Record<keyof Values, Values[keyof Values] | null>>>,
): Values => {
  const merged = { ...values };
  for (const name of Object.keys(values) as (keyof Values)[]) {
    const isUntouched = (values[name] ?? '') === (beginning[name] ?? '');
    if (isUntouched) merged[name] = latest[name] ?? values[name];
  }
  return merged;
};
