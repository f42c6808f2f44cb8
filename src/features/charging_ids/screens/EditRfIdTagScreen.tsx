export { EditRfIdTagContainer as default } from '../components/tags/EditRfIdTagContainer';
