import { bootstrapReducer } from './state/bootstrapSlice';
import { operatorSetupReducer } from './state/operatorSetupSlice';

export const reducers = { operatorSetup: operatorSetupReducer, bootstrap: bootstrapReducer };

export { useGetContentQuery } from './ContentEndpoints';
export { useLazyOperatorSetupQuery, useOperatorSetupQuery } from './OperatorSetupEndpoints';
export type { OperatorStatus } from './operatorStatus';
export * from './state/bootstrapSlice';
export { selectHasSkippedSetup, selectOperatorCountry } from './state/operatorSetupSlice';
export { OperatorStorage } from './state/OperatorStorage';
export { type Operator, useOperator } from './useOperator';
export { useOperatorSetupActions } from './useOperatorSetupActions';
export { useOperatorSetupBootstrap } from './useOperatorSetupBootstrap';
export { useRefetchTranslatableResources } from './useRefetchTranslatableResources';
