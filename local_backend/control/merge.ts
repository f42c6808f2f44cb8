/** Some members of a record, at any depth. */
export type Changes<Target> = {
  [Name in keyof Target]?: Target[Name] extends unknown[] ? Target[Name] : Changes<Target[Name]>;
};

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Lays the changes over the record; lists are replaced whole. */
export const merge = (target: object, changes: object): void => {
  for (const [name, change] of Object.entries(changes)) {
    const present: unknown = Reflect.get(target, name);
    if (isRecord(present) && isRecord(change)) merge(present, change);
    else Reflect.set(target, name, change);
  }
};
