export { TermsContainer as default } from '../components/terms/TermsContainer';
