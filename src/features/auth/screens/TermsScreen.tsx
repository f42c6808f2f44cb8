export { TermsContainer as TermsScreen } from '../components/terms/TermsContainer';
