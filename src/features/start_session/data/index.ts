export * from './charger_code/readChargerCode';
export type { ExplainedStartError } from './refusals/explainStartError';
export * from './refusals/useSessionErrors';
export * from './charger_code/ScanQREndpoints';
