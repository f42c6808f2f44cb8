export { RfIdSetupInstructionsContainer as default } from '../components/new_card/RfIdSetupInstructionsContainer';
