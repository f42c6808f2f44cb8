import type { AppleIdentity } from './types';

/** Offered on iPhones only. */
export const appleIdentity: AppleIdentity = {
  signIn: () => Promise.reject(new Error('Sign in with Apple needs an Apple device')),
};
