import { configureStore } from '@reduxjs/toolkit';

import type { Occasion } from '@/app/first_reads/firstReads';
import { t } from '@/app/localisation/texts';
import { globalErrorReducers, selectErrorsState, setUserUnAuth } from '@/app/state/globalErrors';
import type { RootState } from '@/app/state/RootState';
import { userStay } from '@/app/state/userStay';
import { pushUser } from '@/platform/push_notifications/pushUser';

import { authenticationReducer, selectSsoInProgress, setIsAdHoc, setSsoInProgress } from '../state/authenticationSlice';
import { logIn, type LoginSteps } from './logIn';
import { loginErrorMessage } from './loginErrorMessage';

const user = { profile: { id: 7, email: 'anna@charge.demo' } };

type Step = keyof LoginSteps | Occasion;

/** A sign-in in which only the step `broken` fails, with `error`. */
const open = (broken?: Step, error: unknown = new Error('broken')) => {
  const store = configureStore({
    reducer: { authentication: authenticationReducer, globalErrors: globalErrorReducers },
  });
  const state = () => store.getState() as RootState;
  const done: string[] = [];
  const step =
    <Answer>(name: Step, answer: Answer) =>
    async () => {
      if (name === broken) throw error;
      done.push(state().authentication.isAuthenticated ? `${name} (signed in)` : name);
      return answer;
    };
  const steps: LoginSteps = {
    dispatch: store.dispatch,
    getState: state,
    settings: { features: { personalCharging: { isEnabled: true, isDefault: true } } },
    obtainToken: step('obtainToken', null),
    givenUp: new Promise(() => {}),
    dropToken: () => done.push('dropToken'),
    checkForUpgrade: step('checkForUpgrade', undefined),
    read: (occasion) => step(occasion, user)(),
    decidePostSignUpSteps: () => done.push('decidePostSignUpSteps'),
  };
  return { store, state, steps, done };
};

const pushLogIn = jest.spyOn(pushUser, 'logIn');
beforeEach(() => pushLogIn.mockClear());

test('the user counts as signed in once the first screen has all it needs', async () => {
  const { store, state, steps, done } = open();
  store.dispatch(setIsAdHoc(true));
  store.dispatch(setUserUnAuth());

  expect(await logIn({}, steps)).toBe('done');
  expect(done).toEqual([
    'obtainToken',
    'token',
    'homeAhead',
    'checkForUpgrade',
    'signIn',
    'decidePostSignUpSteps',
    'signedIn (signed in)',
  ]);
  expect(state().authentication).toMatchObject({ isAuthenticated: true, isAdHoc: false, ssoInProgress: false });
  expect(selectErrorsState(state())).toEqual({});
  expect(pushLogIn).toHaveBeenCalledWith('7');
});

const LATER = 'Unfortunately, we are unable to log you in at the moment. Please try again later.';
const WRONG = 'The user credentials were incorrect';
const answer = (data: unknown, status = 400) => ({
  message: 'HTTP',
  code: 'ERR_BAD_REQUEST',
  response: { status, data },
});

test.each<[string, Step, unknown, boolean, string]>([
  ['refused with words', 'obtainToken', answer({ message: 'No such user' }), false, 'No such user'],
  ['refused without words', 'obtainToken', answer({}), false, WRONG],
  ['asked too often', 'obtainToken', answer({}, 429), false, LATER],
  ['asked too often, with words', 'obtainToken', answer({ message: 'Wait' }, 429), false, 'Wait'],
  ['a gateway that is down', 'obtainToken', answer({ message: 'Bad Gateway' }, 502), false, LATER],
  ['a success without a token', 'obtainToken', answer(undefined, 200), false, LATER],
  ['without an answer', 'obtainToken', { message: 'Network Error', code: 'ERR_NETWORK' }, false, LATER],
  ['no token from the provider', 'obtainToken', { message: 'Something went wrong' }, false, 'Something went wrong'],
  ['no profile', 'signIn', answer({ message: 'Down' }), false, LATER],
  ['no settings', 'signedIn', answer({}), true, LATER],
])('%s', async (_, broken, error, isAuthenticated, message) => {
  const { state, steps, done } = open(broken, error);
  const outcome = await logIn({}, steps);
  expect(typeof outcome === 'object' && loginErrorMessage(outcome, t)).toBe(message);
  expect(state().authentication).toMatchObject({ isAuthenticated, ssoInProgress: false });
  expect(done.includes('dropToken')).toBe(broken !== 'obtainToken' && !isAuthenticated);
  expect(pushLogIn).not.toHaveBeenCalled();
});

test.each(['homeAhead', 'token'] as const)('what is read at “%s” may fail', async (broken) => {
  expect(await logIn({}, open(broken).steps)).toBe('done');
});

test('a user who closes the Auth0 page browses as a guest', async () => {
  const { state, steps } = open('obtainToken', { message: '', code: 'a0.session.user_cancelled' });
  await logIn({}, steps);
  expect(state().authentication).toMatchObject({ isAuthenticationSkipped: true, isAuthenticated: false });
});

test.each([
  ['the token', 'obtainToken', false],
  ['the upgrade check', 'checkForUpgrade', true],
  ['the profile', 'signIn', true],
] as const)('who leaves while %s is awaited stays out, and the next one may sign in', async (_, awaited, hasToken) => {
  const { state, steps, done } = open();
  let leave = () => {};
  const givenUp = new Promise<never>((_resolve, reject) => {
    leave = () => reject(new Error('left'));
  });
  const endless = () => {
    leave();
    return new Promise<never>(() => {});
  };
  const read: typeof steps.read = (occasion) => (occasion === awaited ? endless() : steps.read(occasion));
  expect(await logIn({}, { ...steps, givenUp, read, [awaited]: endless })).toMatchObject({ isRefused: !hasToken });
  expect(state().authentication).toMatchObject({ isAuthenticated: false, ssoInProgress: false });
  expect(done.includes('dropToken')).toBe(hasToken);
});

test('a user who signs out before the last answer gets no more messages on this device', async () => {
  const { steps } = open();
  const read: typeof steps.read = async (occasion) => {
    if (occasion === 'signedIn') userStay.end();
    return user;
  };
  await logIn({}, { ...steps, read });
  expect(pushLogIn).not.toHaveBeenCalled();
});

test('a second sign-in waits for the first', async () => {
  const { store, state, steps, done } = open();
  store.dispatch(setSsoInProgress(true));
  expect(await logIn({}, steps)).toBe('busy');
  expect(done).toEqual([]);
  expect(selectSsoInProgress(state())).toBe(true);
});
