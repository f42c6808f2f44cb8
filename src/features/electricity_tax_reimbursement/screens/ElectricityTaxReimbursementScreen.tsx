export { ElectricityTaxReimbursementContainer as ElectricityTaxReimbursementScreen } from '../components/overview/ElectricityTaxReimbursementContainer';
