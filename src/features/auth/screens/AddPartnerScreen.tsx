export { AddPartnerContainer as default } from '../components/partner/AddPartnerContainer';
