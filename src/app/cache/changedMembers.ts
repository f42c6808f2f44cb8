/**
 * What the user has made of a form. More than that would undo what was saved on another device meanwhile. An empty field
 * is the same as a missing one.
 */
export const changedMembers = <Values extends object>(
  values: Values,
  beginning: Readonly<Partial<Record<keyof Values, unknown>>>,
): Partial<Values> =>
  Object.fromEntries(
    Object.entries(values).filter(([name, value]) => (value ?? '') !== (beginning[name as keyof Values] ?? '')),
  ) as Partial<Values>;
