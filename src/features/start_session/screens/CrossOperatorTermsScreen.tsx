export { CrossOperatorTermsContainer as default } from '../components/other_operator/CrossOperatorTermsContainer';
