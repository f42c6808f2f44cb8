/*
 * Runs the registration against a real authentication slice and faked steps, to see what is left
 * in the store after success, failure or leaving. Each test opens its own store, which starts with
 * a given consent and as a guest, so that a change of either shows.
 */
import { configureStore } from '@reduxjs/toolkit';

import type { Occasion } from '@/app/first_reads/firstReads';
import { pushUser } from '@/platform/push_notifications/pushUser';

import { authenticationReducer, setIsAdHoc, setTermConsent } from '../state/authenticationSlice';
import { registerUser, type RegisterSteps } from './registerUser';

const registration = { email: 'new@charge.demo', password: 'secret' };

type Step = keyof RegisterSteps | Occasion;

/**
 * Makes the named step reject with its own name as the message, so a test can tell which failure
 * came through. Without a name each faked step succeeds, and `givenUp` never settles.
 */
const open = (broken?: Step) => {
  const store = configureStore({ reducer: { authentication: authenticationReducer } });
  store.dispatch(setTermConsent({ 11: true }));
  store.dispatch(setIsAdHoc(true));
  const step =
    <Answer>(name: Step, answer: Answer) =>
    () =>
      name === broken ? Promise.reject(new Error(name)) : Promise.resolve(answer);
  const steps: RegisterSteps = {
    dispatch: store.dispatch,
    obtainToken: step('obtainToken', null),
    givenUp: new Promise(() => {}),
    dropToken: jest.fn(),
    // The occasion serves as the step's name, so the reads "token" and "signUp" can be broken one
    // at a time.
    read: (occasion) => step(occasion, { profile: { id: 8, email: registration.email } })(),
    decidePostSignUpSteps: () => {},
    checkForUpgrade: step('checkForUpgrade', undefined),
  };
  return { store, steps };
};

test('a new user is signed in, and the consent of the terms step has served', async () => {
  const addEmail = jest.spyOn(pushUser, 'addEmail');
  const { store, steps } = open();
  await registerUser(registration, steps);
  expect(store.getState().authentication).toMatchObject({ isAuthenticated: true, isAdHoc: false });
  expect(store.getState().authentication.termConsent).toBeUndefined();
  expect(addEmail).toHaveBeenCalledWith(registration.email);
});

test('nothing more is read for a user who leaves while the terms are read', async () => {
  const { steps } = open();
  const read = jest.fn();
  steps.givenUp = new Promise((_, reject) => {
    steps.read = read.mockImplementation(async () => {
      reject(new Error('left'));
      await new Promise(setImmediate);
    });
  });
  // The first read rejects `givenUp` before it finishes itself, so it is the leaving that wins the
  // race.
  await expect(registerUser(registration, steps)).rejects.toThrow('left');
  // Leaves time for the held read to finish: a second read that was wrongly begun after it would
  // show in the calls.
  await new Promise(setImmediate);
  expect(read.mock.calls).toEqual([['token']]);
});

test.each<Step>(['obtainToken', 'token', 'signUp'])(
  'when “%s” fails nobody is signed in, and the consent stays for the next try',
  async (broken) => {
    const { store, steps } = open(broken);
    await expect(registerUser(registration, steps)).rejects.toThrow(broken);
    expect(store.getState().authentication).toMatchObject({ isAuthenticated: false, termConsent: { 11: true } });
    // Without an obtained token there is nothing to drop. Once one was obtained, a failed read
    // must drop it exactly once.
    expect(steps.dropToken).toHaveBeenCalledTimes(broken === 'obtainToken' ? 0 : 1);
  },
);
