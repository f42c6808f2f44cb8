export * from './enumeration';
export * from './enumerations';
export type * from './records/account';
export type * from './records/forms';
export type * from './records/charging';
export * from './tariff_vocabulary';
