/**
 * The fields of a form that the user has changed. To send the others too would undo what was saved on another device
 * meanwhile. An empty field counts as a missing one.
 */
export const changedMembers = <Values extends object>(
  values: Values,
  beginning: Readonly<Partial<Record<keyof Values, unknown>>>,
): Partial<Values> =>
  Object.fromEntries(
    Object.entries(values).filter(([name, value]) => (value ?? '') !== (beginning[name as keyof Values] ?? '')),
  ) as Partial<Values>;
