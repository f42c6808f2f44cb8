/*
 * Checks the order of the logout steps and that a failure stops those after it, using fake steps
 * that write their names into a shared list.
 */
import { logOut, type LogoutSteps } from './logOut';

const open = (broken?: keyof LogoutSteps) => {
  const done: string[] = [];
  const step = (name: keyof LogoutSteps) => async () => {
    // Throws before the name is noted, so `done` holds just the steps that got through.
    if (name === broken) throw new Error(name);
    done.push(name);
  };
  const steps: LogoutSteps = {
    readLoginSettings: step('readLoginSettings'),
    signOut: step('signOut'),
    readSettings: step('readSettings'),
    readOperatorSetup: step('readOperatorSetup'),
    checkForUpgrade: step('checkForUpgrade'),
    closeDrawer: () => done.push('closeDrawer'),
  };
  return { steps, done };
};

test.each<[keyof LogoutSteps | undefined, string[]]>([
  [undefined, ['readLoginSettings', 'signOut', 'readSettings', 'readOperatorSetup', 'checkForUpgrade', 'closeDrawer']],
  ['readLoginSettings', []],
  ['signOut', ['readLoginSettings']],
  ['readSettings', ['readLoginSettings', 'signOut']],
])('when %s fails, what comes before is done', async (broken, expected) => {
  const { steps, done } = open(broken);
  const run = logOut(steps);
  // The error's message is the step's name, which shows that `logOut` passes on that step's own
  // error.
  await (broken ? expect(run).rejects.toThrow(broken) : run);
  expect(done).toEqual(expected);
});
