/** What differs from how it was. More than that would undo what was saved on another device meanwhile. */
export const changedMembers = <Values extends object>(
  values: Values,
  beginning: Readonly<Partial<Record<keyof Values, unknown>>>,
): Partial<Values> =>
  Object.fromEntries(
    Object.entries(values).filter(([name, value]) => value !== beginning[name as keyof Values]),
  ) as Partial<Values>;
