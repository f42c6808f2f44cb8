export { SsoAuth0Container as SsoAuth0LoginScreen } from '../components/single_sign_on/SsoAuth0Container';
