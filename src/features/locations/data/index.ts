export * from './distances';
export * from './evseRules';
export * from './evseStatusOf';
export * from './evseTexts';
export { getConnectorsForLocation } from './getConnectorsForLocation';
export * from './otherOperators';
export { shortPriceOf } from './shortPriceOf';
