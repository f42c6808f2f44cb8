// What every other feature may build on. Endpoints, hooks and rules of the sign-in read other features' data themselves,
// so they are imported by their own files: '@/features/auth/data/login/useLogin'.
import { authenticationReducer } from './state/authenticationSlice';
import { termsAndPoliciesReducer } from './terms/termsAndPoliciesSlice';

export const reducers = {
  authentication: authenticationReducer,
  termsAndPolicies: termsAndPoliciesReducer,
};

export { AuthenticationService } from './state/AuthenticationService';
export * from './state/authenticationSlice';
export { setTermsAccepted } from './terms/termsAndPoliciesSlice';
export * from './terms/TermsEndpoints';
export { TermsStorage } from './terms/TermsStorage';
