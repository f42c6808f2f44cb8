import { personalChargingReducer } from './personalChargingSlice';

export const reducers = { personalCharging: personalChargingReducer };

export { catchUpWithHomeChargers } from './catchUpWithHomeChargers';
export * from './homeChargerCache';
export * from './homeChargerRules';
export * from './PersonalChargingEndpoints';
export * from './personalChargingSlice';
export * from './toCreateRequestShareError';
export { usePersonalChargePoints } from './usePersonalChargePoints';
