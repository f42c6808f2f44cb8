export * from './ElectricityTaxReimbursementEndpoints';
