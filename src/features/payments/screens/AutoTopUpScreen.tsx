export { AutoTopUpContainer as AutoTopUpScreen } from '../components/auto_top_up/AutoTopUpContainer';
