export { AdHocChargingStepsContainer as AdHocChargingStepsScreen } from '../components/guest/steps/AdHocChargingStepsContainer';
