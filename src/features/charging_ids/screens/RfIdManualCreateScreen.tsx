export { RfIdManualCreateContainer as RfIdManualCreateScreen } from '../components/new_card/RfIdManualCreateContainer';
