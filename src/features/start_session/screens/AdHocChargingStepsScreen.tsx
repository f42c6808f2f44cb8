export { AdHocChargingStepsContainer as default } from '../components/guest/steps/AdHocChargingStepsContainer';
