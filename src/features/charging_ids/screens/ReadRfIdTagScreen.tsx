export { ReadRfIdTagContainer as default } from '../components/new_card/ReadRfIdTagContainer';
