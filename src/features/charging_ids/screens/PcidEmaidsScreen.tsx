export { EmaidsContainer as default } from '../components/plug_and_charge/EmaidsContainer';
