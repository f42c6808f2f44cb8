export { ElectricityTaxReimbursementContainer as default } from '../components/overview/ElectricityTaxReimbursementContainer';
