export { RfIdManualCreateContainer as default } from '../components/new_card/RfIdManualCreateContainer';
