export { SsoAuth0Container as default } from '../components/single_sign_on/SsoAuth0Container';
