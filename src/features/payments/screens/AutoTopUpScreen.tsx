export { AutoTopUpContainer as default } from '../components/auto_top_up/AutoTopUpContainer';
