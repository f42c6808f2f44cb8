import { chooseTree } from './chooseTree';

const signedIn = { isAuthenticated: true };
const guest = { isAuthenticationSkipped: true };

test.each([
  ['signIn', {}],
  ['upgrade', { isUpgradeRequired: true }],
  ['upgrade', { ...signedIn, isUpgradeRequired: true, shouldReConsentTerms: true }],
  ['guestTerms', { ...guest, shouldAdHocConsentTerms: true, shouldReConsentTerms: true }],
  ['newTerms', { ...signedIn, shouldReConsentTerms: true, shouldShowPostSignUpFlow: true }],
  ['userSetup', { ...signedIn, shouldShowPostSignUpFlow: true }],
  ['main', { ...signedIn, shouldReConsentTerms: true, isWithSession: true }],
  ['main', { ...guest, shouldAdHocConsentTerms: true, isWithSession: true }],
  ['main', signedIn],
  ['main', guest],
])('shows "%s" to %j', (tree, situation) => {
  const nothing = {
    isUpgradeRequired: false,
    isAuthenticated: false,
    isAuthenticationSkipped: false,
    shouldAdHocConsentTerms: false,
    shouldReConsentTerms: false,
    isWithSession: false,
    shouldShowPostSignUpFlow: false,
  };
  expect(chooseTree({ ...nothing, ...situation })).toBe(tree);
});
