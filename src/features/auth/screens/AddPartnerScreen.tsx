export { AddPartnerContainer as AddPartnerScreen } from '../components/partner/AddPartnerContainer';
