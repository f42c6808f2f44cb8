export { ExternalTopUpContainer as default } from '../components/top_up/ExternalTopUpContainer';
