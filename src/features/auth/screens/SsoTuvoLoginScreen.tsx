export { SsoTuvoContainer as SsoTuvoLoginScreen } from '../components/single_sign_on/SsoTuvoContainer';
