export { PersonalCharginSessionSummaryContainer as default } from '../components/summary/PersonalCharginSessionSummaryContainer';
