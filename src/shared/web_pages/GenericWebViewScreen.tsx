export { GenericWebViewContainer as default } from './GenericWebViewContainer';
