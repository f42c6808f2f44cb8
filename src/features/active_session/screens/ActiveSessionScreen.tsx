export { ActiveSessionContainer as default } from '../components/watching/ActiveSessionContainer';
