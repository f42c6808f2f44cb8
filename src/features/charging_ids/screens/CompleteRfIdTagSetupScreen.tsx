export { CompleteRfIdTagSetupContainer as default } from '../components/new_card/CompleteRfIdTagSetupContainer';
