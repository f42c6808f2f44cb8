export * from './charger_code/readChargerCode';
export { type ExplainedStartError, explainStartError } from './refusals/explainStartError';
export * from './refusals/useSessionErrors';
