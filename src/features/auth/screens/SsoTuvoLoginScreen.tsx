export { SsoTuvoContainer as default } from '../components/single_sign_on/SsoTuvoContainer';
