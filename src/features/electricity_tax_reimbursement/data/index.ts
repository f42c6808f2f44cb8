export * from './ElectricityTaxReimbursementEndpoints';
export { hasValidBankDetails } from './hasValidBankDetails';
