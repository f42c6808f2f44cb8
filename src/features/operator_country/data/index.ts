import { bootstrapReducer } from './state/bootstrapSlice';
import { operatorSetupReducer } from './state/operatorSetupSlice';

export const reducers = { operatorSetup: operatorSetupReducer, bootstrap: bootstrapReducer };

export * from './ContentEndpoints';
export * from './OperatorSetupEndpoints';
export { operatorStatus } from './operatorStatus';
export * from './state/bootstrapSlice';
export { selectOperatorCountry } from './state/operatorSetupSlice';
export { OperatorStorage } from './state/OperatorStorage';
export { useOperator } from './useOperator';
export { useOperatorSetupActions } from './useOperatorSetupActions';
export { useOperatorSetupBootstrap } from './useOperatorSetupBootstrap';
export { useRefetchTranslatableResources } from './useRefetchTranslatableResources';
