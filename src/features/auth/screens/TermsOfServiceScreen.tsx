export { TermsDocumentContainer as default } from '../components/terms/TermsDocumentContainer';
