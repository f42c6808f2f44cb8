export { RfIdSetupInstructionsContainer as RfIdSetupInstructionsScreen } from '../components/new_card/RfIdSetupInstructionsContainer';
