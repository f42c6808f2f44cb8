export { AdHocTermsContainer as AdHocTermsScreen } from '../components/terms/AdHocTermsContainer';
