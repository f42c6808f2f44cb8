export { AdHocTermsContainer as default } from '../components/terms/AdHocTermsContainer';
