import { isMember } from '../enumeration';

/**
 * Repairs a freshly decoded value, in place where it can, or returns `UNSOUND`. A shape checks only what the app would
 * stumble over: lists, ids, and members without which a record is useless.
 */
export type Shape = (value: unknown) => unknown;

export const UNSOUND = Symbol('unsound');

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** For values that nobody reads, or whose reader takes any form. */
export const anything: Shape = (value) => value;

export const given: Shape = (value) => value ?? UNSOUND;

export const text: Shape = (value) => (typeof value === 'string' ? value : UNSOUND);

/** One of the texts that the app knows. */
export const oneOf =
  (list: Readonly<Record<string, string>>): Shape =>
  (value) =>
    isMember(list, value) ? value : UNSOUND;

export const moment: Shape = (value) =>
  typeof value === 'string' && !Number.isNaN(Date.parse(value)) ? value : UNSOUND;

export const numberId: Shape = (value) => {
  if (typeof value === 'number') return value;
  return typeof value === 'string' && /^\d+$/.test(value) ? Number(value) : UNSOUND;
};

export const textId: Shape = (value) => (typeof value === 'number' ? String(value) : text(value));

/** An amount or a quantity; "12.50" is read like 12.5. */
export const decimal: Shape = (value) => {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value;
  return Number.isFinite(read) ? read : UNSOUND;
};

/** How many digits an amount or a quantity shows after its point; no number can be written with more than these. */
export const decimalPlaces: Shape = (value) => {
  const places = decimal(value);
  return Number.isInteger(places) && Number(places) >= 0 && Number(places) <= 20 ? places : UNSOUND;
};

/** The backend also says no with 0 or an empty text. React Native can't draw these outside a text. */
export const flag: Shape = (value) => (value === undefined || value === null ? value : Boolean(value));

/** Members without a shape pass as they are. */
export const record = (members: Readonly<Record<string, Shape>> = {}): Shape => {
  const shapes = Object.entries(members);
  return (value) => {
    if (!isRecord(value)) return UNSOUND;
    for (const [name, shape] of shapes) {
      const member = shape(value[name]);
      if (member === UNSOUND) return UNSOUND;
      if (member === undefined) delete value[name];
      else value[name] = member;
    }
    return value;
  };
};

/** An unsound row is left out; the others stay. */
export const list =
  (row: Shape = record()): Shape =>
  (value) =>
    Array.isArray(value) ? value.map(row).filter((each) => each !== UNSOUND) : UNSOUND;

const otherwise =
  (shape: Shape, substitute: (value: unknown) => unknown): Shape =>
  (value) => {
    const sound = shape(value);
    return sound === UNSOUND ? substitute(value) : sound;
  };

/** Reads `substitute` where the value is missing or unsound. */
export const or = (shape: Shape, substitute: string | number | undefined): Shape => otherwise(shape, () => substitute);

/** A record that every reader counts on: where it is missing, its members give their substitutes. */
export const filledIn = (members: Readonly<Record<string, Shape>>): Shape => {
  const shape = record(members);
  return otherwise(shape, () => shape({}));
};

/** A list that every reader counts on: where it is missing, it is empty. */
export const listOrEmpty = (row?: Shape): Shape => otherwise(list(row), () => []);

export const recordOrEmpty: Shape = otherwise(record(), () => ({}));

/** A record whose members may have any name but have one shape. An unsound member is left out, like a row of a list. */
export const dictionary = (member: Shape): Shape => {
  const shape = or(member, undefined);
  return (value) =>
    isRecord(value) ? record(Object.fromEntries(Object.keys(value).map((name) => [name, shape])))(value) : UNSOUND;
};

/** A list that may be missing; null is missing too. */
export const optionalList = (row?: Shape): Shape => otherwise(list(row), () => undefined);

/** A member that may be missing or null. */
export const optional = (shape: Shape): Shape => otherwise(shape, (value) => (value === null ? null : undefined));

/** A text for each language, or for each choice of a list. */
export const texts: Shape = optional(dictionary(textId));

/** The id of another record, or none; what isn't a number stays as it came. */
export const reference: Shape = otherwise(numberId, anything);

/** The backend writes a record without members as `[]`. */
export const possiblyEmpty =
  (shape: Shape): Shape =>
  (value) =>
    shape(Array.isArray(value) && value.length === 0 ? {} : value);
