/**
 * True if the record has an own enumerable key, even one that holds `undefined`.
 */
export const isNotEmpty = (record: object): boolean => Object.keys(record).length > 0;
