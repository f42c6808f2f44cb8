/** Every read goes to the server and fails by throwing. */
export interface LogoutSteps {
  readLoginSettings: () => Promise<unknown>;
  /** Tells provider and backend, then resets the app. */
  signOut: () => Promise<unknown>;
  readSettings: () => Promise<unknown>;
  readOperatorSetup: () => Promise<unknown>;
  checkForUpgrade: () => Promise<void>;
  closeDrawer: () => void;
}

/**
 * Leaves the account and reads what the app needs without one. Throws at the first failure: before `signOut` is through,
 * the user stays signed in; after it, they are out all the same.
 */
export const logOut = async (steps: LogoutSteps): Promise<void> => {
  await steps.readLoginSettings();
  await steps.signOut();
  await steps.readSettings();
  await steps.readOperatorSetup();
  await steps.checkForUpgrade();
  steps.closeDrawer();
};
