export { RfIdContainer as default } from '../components/tags/RfIdContainer';
